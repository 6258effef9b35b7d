/** A heading and what stands under it. The texts may hold HTML. */
export type Section = readonly [heading: string, ...paragraphs: string[]];

/** Marks a text or an address that the company still has to supply. */
export const missing = (what: string) => `&lt;&lt;${what}&gt;&gt;`;

export const table = (...rows: readonly (readonly string[])[]) =>
  `<table border="1" cellpadding="8" style="border-collapse:collapse;width:100%">${rows
    .map((cells) => `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr>`)
    .join('')}</table>`;

/** Stands above the contracts, in red. The company empties it once their wording is binding. */
const DRAFT =
  'This is a draft. It shows what the document will cover, and takes effect for nobody. The binding wording is still to be supplied.';
const warning = `<p style="padding:12px;border:2px dashed #b3261e;color:#b3261e"><strong>DRAFT</strong><br>${DRAFT}</p>`;

/** A contract as a page, which a web view shows without a connection. */
export const contract = (title: string, sections: readonly Section[]) => `<!doctype html>
<html lang="en"><head><meta name="viewport" content="width=device-width, initial-scale=1"><title>${title}</title></head>
<body style="margin:0"><div style="padding:24px;font:16px/1.5 system-ui,sans-serif;color:#1b1d28;overflow-wrap:anywhere">
${DRAFT && warning}
<p><strong>${title}</strong></p>
${sections.map(([heading, ...texts]) => `<p><strong>${heading}</strong></p>${texts.map((text) => `<div>${text}</div>`).join('<br>')}`).join('\n')}
</div></body></html>`;
