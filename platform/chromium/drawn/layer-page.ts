import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const TYPEFACE = '@fontsource-variable/source-sans-3/files/source-sans-3-latin-wght-normal.woff2';

/** The empty page that dialogs and menus are drawn in. Its colours and its typeface are the application's own. */
export const layerPage = (): string => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="color-scheme" content="light dark">
<title>Korvano</title>
<style>
@font-face { font-family: "Source Sans 3 Variable"; font-weight: 200 900; src: url("${readTypeface()}") }
:root {
  color-scheme: light dark;
  --sheet: light-dark(#ffffff, #202124);
  --sunken: light-dark(#f4f2ee, #1b1c1e);
  --hover: light-dark(#1f24300f, #ffffff14);
  --line: light-dark(#d3cfc7, #43464c);
  --text: light-dark(#1f2430, #eceae6);
  --muted: light-dark(#5a5f6d, #a9abb2);
  --accent: light-dark(#2c4fc4, #3f62d6);
  --accent-soft: light-dark(#ebeffc, #232c48);
  --on-accent: #ffffff;
  --focus: light-dark(#4a70e6, #7f9bf6);
  --danger: light-dark(#b0281d, #ff9a8d);
  --warning: light-dark(#855200, #ecbb68);
  --shadow: 0 0 0 1px light-dark(#1f243014, #ffffff14), 0 12px 40px light-dark(#1f243033, #00000099);
  font: 400 15px/1.5 "Source Sans 3 Variable", "Source Sans 3", ui-sans-serif, system-ui, sans-serif;
  color: var(--text);
}
* { box-sizing: border-box; margin: 0 }
[hidden] { display: none !important }
html, body { height: 100%; overflow: hidden; background: transparent }
body:has(.sheet) { display: grid; grid-template: minmax(0, 1fr) / minmax(0, 1fr); place-items: center; padding: 24px; background: light-dark(#1f243059, #0000008c) }
.sheet { display: flex; flex-direction: column; max-height: 100%; border-radius: 12px; padding: 24px;
  background: var(--sheet); box-shadow: var(--shadow); user-select: none }
h1 { font-size: 17px; font-weight: 600; line-height: 1.4; text-wrap: balance; overflow-wrap: anywhere }
button, input, select { font: inherit; color: inherit; border: 1px solid var(--line); border-radius: 8px;
  padding: 6px 14px; background: var(--sheet) }
button { cursor: default }
button:hover:not(:disabled) { background-image: linear-gradient(var(--hover), var(--hover)) }
button:disabled { opacity: .5 }
.primary { border-color: transparent; color: var(--on-accent); background-color: var(--accent) }
:focus-visible { outline: 2px solid var(--focus); outline-offset: 2px }
footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 24px }

.message { width: min(460px, 100%) }
.message.error h1 { color: var(--danger) }
.message.warning h1 { color: var(--warning) }
.message #detail { overflow: auto; user-select: text; color: var(--muted); overflow-wrap: anywhere }
.message #detail p { margin-top: 10px }

.files { width: min(780px, 100%); height: min(560px, 100%) }
.files header { display: flex; gap: 8px; margin: 14px 0 10px }
.files header input { flex: 1 }
.files section { display: flex; gap: 10px; flex: 1; min-height: 0 }
.files nav { display: flex; flex-direction: column; width: 150px; overflow: auto; padding: 2px }
.files nav button { border: 0; text-align: start; padding: 5px 10px }
.files nav button[aria-current=true] { background-color: var(--accent-soft) }
.files [role=listbox] { flex: 1; overflow: auto; border: 1px solid var(--line); border-radius: 8px; padding: 4px;
  background: var(--sunken) }
.files [role=listbox] p { padding: 10px; color: var(--muted) }
.files [role=option] { display: flex; gap: 10px; padding: 4px 10px; border-radius: 6px }
.files [role=option] span { flex: 1; overflow: hidden; text-overflow: ellipsis; white-space: nowrap }
.files [role=option] time { color: var(--muted) }
.files [role=option].folder span { font-weight: 600 }
.files [role=option].folder span::after { content: "/"; color: var(--muted) }
.files [role=option][aria-selected=true] { background: var(--accent); color: var(--on-accent) }
.files [role=option][aria-selected=true] * { color: inherit }
.files label { display: flex; align-items: center; gap: 10px; margin-top: 10px }
.files label input { flex: 1 }
.files .note { min-height: 34px; margin-top: 8px; color: var(--muted) }
.files footer { margin-top: 4px }
.files footer span { flex: 1 }

.menu-bar { display: flex; gap: 2px; padding: 4px 8px; background: var(--sheet); box-shadow: var(--shadow) }
.menu-bar button, .menus button { border: 0; background: none }
.menu-bar button { padding: 3px 10px }
.menu-bar button[aria-expanded=true] { background: var(--accent-soft); outline: none }
.menus { position: relative }
.menus [role=menu] { position: absolute; top: 2px; min-width: 230px; padding: 6px; border-radius: 10px; outline: none;
  background: var(--sheet); box-shadow: var(--shadow) }
.menus button { display: flex; width: 100%; justify-content: space-between; gap: 32px; padding: 5px 10px;
  border-radius: 6px; text-align: start; outline: none }
.menus button:focus { background: var(--accent); color: var(--on-accent) }
.menus button[aria-disabled=true] { color: var(--muted); background: none; opacity: .7 }
.menus kbd { font: inherit; opacity: .7 }
.menus hr { border: 0; border-top: 1px solid var(--line); margin: 6px 4px }
@media (forced-colors: active) {
  :root { --accent: Highlight; --on-accent: HighlightText }
  .sheet, .menu-bar, [role=menu] { outline: 1px solid }
  .primary, [aria-selected=true], .menus button:focus { forced-color-adjust: none }
}
@media (prefers-reduced-motion: no-preference) {
  .sheet { animation: appear .12s ease-out }
  @keyframes appear { from { opacity: 0; transform: translateY(4px) } }
}
</style>
<body></body>
</html>
`;

/** As an address that holds it: the page has no origin, and so may load nothing. A dialog does without rather than fail. */
function readTypeface(): string {
  try {
    const path = createRequire(import.meta.url).resolve(TYPEFACE);
    return `data:font/woff2;base64,${readFileSync(path, 'base64')}`;
  } catch {
    return 'data:,';
  }
}
