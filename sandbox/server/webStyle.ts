const face = (family: string, weight: number, file: string, more = '') =>
  `@font-face{font-family:${family};font-weight:${weight};src:url(/fonts/${file}.ttf);${more}}`;

const faces = [
  face('Figtree', 400, '400Regular'),
  face('Figtree', 800, '800ExtraBold'),
  // for pages with the typeface of the system, which may lack this sign
  face('Rupee', 400, '400Regular', 'unicode-range:U+20B9'),
  face('Rupee', 700, '700Bold', 'unicode-range:U+20B9'),
];

/** The look of web pages that belong to the app: its typeface, colours, fields and buttons. */
export const webStyle = `<style>
${faces.join('')}
:root{color-scheme:light dark;--page:#fff;--text:#121319;--faint:#494b57;--field:#f0f4ff;--edge:#d3defe}
@media(prefers-color-scheme:dark){:root{--page:#121319;--text:#fff;--faint:#a4a5ab;--field:#1b1e2d;--edge:#494b57}}
body{max-width:40em;margin:24px 16px;background:var(--page);color:var(--text);font:16px/1.5 Figtree,system-ui,sans-serif}
h1{margin:0 0 16px;font-size:24px;line-height:1.25;font-weight:800}
h2{margin:24px 0 4px;font-size:17px;line-height:1.3;font-weight:800}
h2+p{margin-top:0}
a{color:inherit}
label{display:grid;gap:8px;font-size:14px;font-weight:800}
input,textarea{box-sizing:border-box;width:100%;padding:14px 16px;border:1px solid var(--field);border-radius:12px;
 background:var(--field);color:inherit;font:16px/1.5 Figtree,system-ui,sans-serif}
input:focus,textarea:focus{outline:0;border-color:var(--edge)}
button{min-height:56px;padding:0 24px;border:0;border-radius:12px;background:#b1e50e;color:#121319;
 font:800 16px Figtree,system-ui,sans-serif;cursor:pointer}
button:active{opacity:.7}
</style>`;
