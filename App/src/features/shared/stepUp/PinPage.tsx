import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type PinLayout, pinLayout } from '@/content/layouts/pinLayout';
import { Spoken } from '@/design-system/basics/Spoken';
import { InfoBox } from '@/design-system/cards/InfoBox';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { usePinEntry } from './usePinEntry';

interface PinPageProps extends PinLayout {
  /** Called with the four digits. The page is busy until it settles, and then the entry is empty again. */
  onPin: (pin: string) => unknown;
  /** An error message, shown over the top of the page. */
  error?: string;
}

/** The page on which the user enters a PIN. */
export function PinPage({ onPin, error, ...texts }: PinPageProps) {
  usePinEntry(onPin);
  const [nodes] = useState(() => pinLayout(texts));
  return (
    <>
      <LayoutNodes nodes={nodes} />
      {error ? (
        <Spoken words={error} isAlert style={styles.error}>
          <InfoBox text={error} cardColor="error" />
        </Spoken>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ error: { position: 'absolute', top: 40, left: '5%', right: '5%' } });
