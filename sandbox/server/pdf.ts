import { Content } from './area';

/** One line of a document: a text, or cells that begin at their own places. */
export type PdfLine = string | readonly string[];

const [WIDTH, HEIGHT, EDGE, LEADING] = [595, 842, 56, 18];
const LINES = Math.floor((HEIGHT - 2 * EDGE) / LEADING) - 3;

/** Escapes a text. The standard fonts have no sign for rupees, so it is replaced. */
const written = (text: string) =>
  `(${text
    .replaceAll('₹', 'Rs ')
    .replace(/[^\x20-\x7e]/g, '-')
    .replace(/[\\()]/g, '\\$&')})`;
const place = (text: string, x: number, y: number, font = '/F1 10') =>
  `BT ${font} Tf ${x} ${y} Td ${written(text)} Tj ET`;

function drawPage(title: string, lines: readonly PdfLine[]): string {
  const top = HEIGHT - EDGE;
  const rows = lines.flatMap((line, row) => {
    const cells = typeof line === 'string' ? [line] : line;
    const step = (WIDTH - 2 * EDGE) / cells.length;
    return cells.map((cell, column) =>
      place(cell, Math.round(EDGE + column * step), top - (row + 2) * LEADING),
    );
  });
  return [place(title, EDGE, top, '/F2 16'), ...rows].join('\n');
}

/** A document that every reader opens, with as many pages as its lines need. */
export function pdf(title: string, lines: readonly PdfLine[]): Content {
  const pages = Array.from({ length: Math.max(1, Math.ceil(lines.length / LINES)) }, (_, i) =>
    drawPage(title, lines.slice(i * LINES, (i + 1) * LINES)),
  );
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} >>`;
  const first = 5;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, i) => `${first + 2 * i} 0 R`).join(' ')}] >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((content, i) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Contents ${first + 2 * i + 1} 0 R /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, i) => {
    const offset = file.length;
    file += `${i + 1} 0 obj\n${object}\nendobj\n`;
    return offset;
  });
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  const size = objects.length + 1;
  const end = `xref\n0 ${size}\n0000000000 65535 f \n${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return new Content('application/pdf', file + end);
}
