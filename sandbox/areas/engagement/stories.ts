/*
 * Draws the pages of reels as pictures, and serves the story on the home page and a web page that
 * plays a film. A request for a reel picture finds the words in bytes, breaks them into lines,
 * sets them in an SVG and turns that into a PNG.
 */
import { event, pictureAt } from '../../parts';
import { toPng } from '../../pictures/svg';
import { type Area, Content, Refusal, webPage } from '../../server/area';
import { bytes } from '../../world/bytes';
import { homeStory } from '../home/story';

const WIDTH = 600;
/**
 * The most characters on a line. SVG text does not wrap by itself, so the lines are broken here.
 */
const LINE = 22;

/** Words broken into lines that fit the width of the picture. */
function linesOf(words: string) {
  const lines: string[] = [];
  for (const word of words.split(' ')) {
    const last = lines.at(-1);
    // The two lengths may come to 21, and the space between them makes 22. A longer word gets a
    // line to itself and is not split.
    if (last && last.length + word.length < LINE) lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
  }
  return lines;
}

/** A page of a reel: its number, and what it says. */
function slide(words: string, number: number) {
  // The first line stays at the height of the text element; each later one moves down by 60.
  const lines = linesOf(words).map((line, i) => `<tspan x="48" dy="${i ? 60 : 0}">${line}</tspan>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${WIDTH}" font-family="Figtree" font-weight="800">
    <linearGradient id="ground" x2="1" y2="1"><stop stop-color="#514ED8"/><stop offset="1" stop-color="#2A2878"/></linearGradient>
    <rect width="${WIDTH}" height="${WIDTH}" rx="48" fill="url(#ground)"/>
    <text x="48" y="190" font-size="150" fill="#fff" fill-opacity="0.3">${number}</text>
    <text x="48" y="360" font-size="46" fill="#fff">${lines.join('')}</text></svg>`;
}

export const stories: Area = {
  operations: {
    getHomeStory: (_, caller) => ({
      ...homeStory({}, caller),
      logServiceEvent: { viewed: event('Story Viewed'), closed: event('Story Closed') },
    }),
  },
  rest: {
    'GET /reels/*': async ({ id = '' }: { id?: string }) => {
      // The name 7-2 means entry 7, page 2, as cards.ts writes it.
      const [byte, page] = id.split('-').map(Number);
      // Pages count from 1 and the list from 0. A missing or zero page finds no words, so it ends
      // in the 404 as an unknown entry does.
      const words = bytes.find((each) => each.id === byte)?.pages?.[page! - 1];
      if (!words) throw new Refusal(404, 'There is no such picture');
      return new Content('image/png', await toPng(slide(words, page!), WIDTH));
    },
    /** Stands in for the player of the public video site. */
    'GET /embed/*': (_, { origin }) =>
      webPage(
        'A film',
        `<style>body{margin:0;background:#000}video{width:100vw;height:100vh}</style>
<video src="${pictureAt(origin, 'film').replace('.png', '.mp4')}" controls autoplay playsinline></video>`,
      ),
  },
};
