/*
 * Draws three phone screens as SVG text and offers each as a PNG at its own address. The
 * conversion runs when a picture is asked for, not at start.
 */
import { toPng } from '../../pictures/svg';
import { Content } from '../../server/area';

/**
 * The text goes into the SVG unchanged, so it must not contain & or <. `y` is the baseline, not
 * the top.
 */
const words = (text: string, x: number, y: number, size: number, colour: string, anchor = 'start') =>
  `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="Figtree" font-weight="800" font-size="${size}" fill="${colour}">${text}</text>`;

/**
 * Each field sits 60 below the last: the third, with `i` 2, has its box at 206 and a bar 68 wide.
 * Four fields fit above the button at 338.
 */
const field = (label: string, i: number) =>
  `<rect x="16" y="${86 + i * 60}" width="153" height="44" rx="8" fill="#fff" stroke="#C9CEDC"/>
  ${words(label, 26, 104 + i * 60, 9, '#7B8090')}
  <rect x="26" y="${112 + i * 60}" width="${96 - i * 14}" height="8" rx="4" fill="#3F6BE9"/>`;

/** What the app of a bank shows: its title, some fields, and the button to press. */
const phone = (title: string, fields: readonly string[], button: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 185 400">
    <rect x="1" y="1" width="183" height="398" rx="22" fill="#F3F5FA" stroke="#5F626C" stroke-width="2"/>
    <path d="M2 66V23A21 21 0 0 1 23 2H162A21 21 0 0 1 183 23V66Z" fill="#12306E"/>
    ${words(title, 16, 48, 15, '#fff')}${fields.map(field).join('')}
    <rect x="16" y="338" width="153" height="40" rx="10" fill="#B1E50E"/>
    ${words(button, 92, 363, 13, '#121319', 'middle')}</svg>`;

/**
 * The order sets the addresses: the first screen becomes `payee_1.png`.
 */
const SCREENS = [
  phone('Payees', ['Electricity', 'Rent'], 'Add a payee'),
  phone('New payee', ['Name', 'Account number', 'IFSC code'], 'Save'),
  phone('Send money', ['To', 'Amount'], 'Send'),
];

/** Pictures that show how to add a payee at the user's bank. */
export const bankScreens = Object.fromEntries(
  SCREENS.map((screen, i) => [
    `GET /halcyra-static-assets/assets/payee_${i + 1}.png`,
    async () => new Content('image/png', await toPng(screen, 555)),
  ]),
);
