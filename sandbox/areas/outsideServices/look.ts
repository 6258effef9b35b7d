/** The look of pages that stand for other companies. They follow the theme of the browser, not that of the app. */
export const look = `<style>
:root{color-scheme:light dark;--page:#eef1f6;--card:#fff;--text:#141a26;--faint:#5b6475;--line:#dfe4ec;--main:#1f4fd8}
@media(prefers-color-scheme:dark){:root{--page:#0d1017;--card:#181d28;--text:#f1f4fa;--faint:#a2abbd;--line:#2b3242;--main:#3f6cf0}}
body{margin:0;max-width:none;min-height:100vh;box-sizing:border-box;padding:24px 16px;background:var(--page);color:var(--text);
 font:16px/1.4 Rupee,-apple-system,Segoe UI,Roboto,sans-serif;display:flex;flex-direction:column;align-items:center}
main{width:100%;max-width:380px;box-sizing:border-box;background:var(--card);border-radius:20px;padding:24px}
header{display:flex;align-items:center;gap:10px;font-weight:700;margin-bottom:28px}
header svg{width:28px;height:28px}
h1{font-size:36px;line-height:1.15;margin:0;font-variant-numeric:tabular-nums}
h1.words{font-size:24px}
h2{font-size:17px;line-height:1.3;margin:24px 0 0}
p{margin:6px 0 0;color:var(--faint)}
.mark{width:56px;height:56px;margin-bottom:16px}
dl{margin:24px 0;border:solid var(--line);border-width:1px 0;padding:12px 0}
dl div{display:flex;justify-content:space-between;gap:16px;padding:4px 0}
dt{color:var(--faint)}dd{margin:0;font-weight:600;text-align:right}
button{display:block;width:100%;min-height:48px;margin-top:10px;border:0;border-radius:12px;font:600 16px Rupee,-apple-system,Segoe UI,Roboto,sans-serif;
 background:none;color:var(--text);box-shadow:inset 0 0 0 1px var(--line);cursor:pointer}
button.main{background:var(--main);color:#fff;box-shadow:none}
button:active{opacity:.7}
footer{font-size:13px;color:var(--faint);margin-top:16px;text-align:center}
</style>`;
