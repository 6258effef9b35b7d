import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Shows one of its children. Each is built when it is first shown, and then stays as the user left it. */
export function TabPages({ index, children }: { index: number; children: readonly ReactElement[] }) {
  const [visited, setVisited] = useState<readonly number[]>([index]);
  if (!visited.includes(index)) setVisited([...visited, index]);
  return children.map((page, i) =>
    visited.includes(i) ? (
      <View key={page.key ?? i} role="tabpanel" style={i === index ? undefined : styles.hidden}>
        {page}
      </View>
    ) : null,
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
