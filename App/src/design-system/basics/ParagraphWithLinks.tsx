import { useState } from 'react';
import { widget } from '@/design-system/frame/widget';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { Link } from './Link';
import { cutText, Text, type TextProps } from './Text';

export interface ParagraphWithLinksProps extends Omit<TextProps, 'onClick'> {
  linkColor?: TextColour;
  /** Gets the address of the link that was pressed; the paragraph opens nothing by itself. */
  onClick?: (address: string) => void;
  isReadMore?: boolean;
  maxChars?: number;
}

interface Piece {
  text: string;
  address?: string;
}

/** Links are written as `<a href='address'>text</a>`; everything else is plain text. */
export function piecesOf(paragraph: string): Piece[] {
  // split() also returns what the groups matched: plain text, address, link text, plain text
  const parts = paragraph.split(/<a\s+href='([^']+)'>([^<]+)<\/a>/);
  const pieces: Piece[] = [];
  for (let i = 0; i < parts.length; i += 3) {
    pieces.push({ text: parts[i] ?? '' });
    if (i + 2 < parts.length) pieces.push({ address: parts[i + 1], text: parts[i + 2] ?? '' });
  }
  return pieces.filter(({ text }) => text);
}

/** Cuts the pieces after so many visible characters: addresses do not count. */
function cutPieces(pieces: readonly Piece[], length: number): Piece[] {
  let left = length;
  return pieces.flatMap((piece) => {
    const text = cutText(piece.text, left);
    left -= [...text].length;
    return text ? [{ ...piece, text: text === piece.text ? text : text.trimEnd() }] : [];
  });
}

const lengthOf = (pieces: readonly Piece[]) => pieces.reduce((sum, { text }) => sum + text.length, 0);

/** A paragraph whose text contains links. A long one can be shortened, with a link to read more. */
export const ParagraphWithLinks = widget<ParagraphWithLinksProps>(
  'ParagraphWithLinks',
  { kinds: { maxChars: 'number' } },
  ({ children, linkColor = 'blue01', onClick, isReadMore, maxChars, ...look }) => {
    const [isOpen, setOpen] = useState(false);
    if (!children) return null;
    const whole = piecesOf(String(children));
    const start = isReadMore ? cutPieces(whole, maxChars || 200) : whole;
    const isLong = lengthOf(start) < lengthOf(whole);
    return (
      <Text {...look}>
        {(isOpen ? whole : start).map(({ text, address }, i) =>
          address ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other name
            <Link key={i} color={linkColor} onClick={() => onClick?.(address)}>
              {text}
            </Link>
          ) : (
            text
          ),
        )}
        {isLong && (
          <Link color="blue01" underline="none" onClick={() => setOpen(!isOpen)}>
            {isOpen ? ' Read less' : '... Read more'}
          </Link>
        )}
      </Text>
    );
  },
);
