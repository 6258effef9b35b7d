/*
 * Types into one of 30 number fields and measures what a keystroke costs. The fields are plain
 * layout nodes, which reach their widget, hook and action through the names that are installed
 * before the first drawing. A counting wrapper around the text input tells how many fields were
 * drawn again, and a loop of 50 further keystrokes gives the mean time.
 */
import { fragment, type LayoutNode } from '@/core/layout';
import { TextInput, type TextInputProps } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { onInputChangeV2 } from '@/sdui/fields/inputActions';
import { useInputChangeHook } from '@/sdui/hooks/textInput';
import { install } from '@/sdui/kit/registries';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import type { Figure } from './figure';
import { ran } from './followers';
import { draw } from './harness';

const Counted = widget<TextInputProps>('Counted', {}, (props) => {
  ran.widgets += 1;
  return <TextInput {...props} />;
});

/**
 * The names in a node must match the keys that are installed in form. The identifier stands in the
 * node and again in the params of its action, so that field 7 both reads and writes field_7_main.
 */
const nodes = Array.from({ length: 30 }, (_, i): LayoutNode => {
  const stateIdentifier = `field_${i}_main`;
  const params = { stateIdentifier, inputType: 'number', validations: { precision: 2 } };
  return {
    type: 'counted',
    uid: stateIdentifier,
    hookType: 'DYNAMIC',
    hookIdentifier: 'useInputChangeHook',
    stateIdentifier,
    attributes: {
      title: `Field ${i}`,
      isLocalisedInput: true,
      precision: 2,
      actions: { onChange: { name: 'onInputChangeV2', params } },
    },
  };
});

/** Writes into a field as a keyboard does: the browser's own text first, then the event. */
function type(field: HTMLInputElement, text: string) {
  // React puts its own value property on the input to remember the last text. Setting through the
  // prototype passes that by; with a plain assignment React would see no difference at the event
  // and call no handler.
  const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value') ?? {};
  set?.call(field, text);
  field.dispatchEvent(new InputEvent('input', { bubbles: true }));
}

/** A form as layouts describe it: each field is fed from its entry and checked at every key. */
export async function form(): Promise<Figure[]> {
  install([
    fragment({
      components: { counted: () => Counted },
      actions: { onInputChangeV2 },
      hooks: { useInputChangeHook },
    }),
  ]);
  await draw(() => <LayoutNodes nodes={nodes} steps={{ size: nodes.length, wait: 0 }} />);
  const field = document.querySelectorAll('input')[7]!;
  // The first key is a warm-up and may draw more than later ones, so the counter is cleared after
  // it.
  type(field, '1');
  await null;
  ran.widgets = 0;
  type(field, '12');
  await null;
  // Taken before the loop below, which raises the counter further.
  const drawn = ran.widgets;
  const start = performance.now();
  for (let n = 0; n < 50; n++) {
    // The texts run from 1000 to 1049, so no keystroke repeats the one before it.
    type(field, `${1000 + n}`);
    await null;
  }
  const measured = (performance.now() - start) / 50;
  return [
    { what: 'of 30 fields drawn by a keystroke', measured: drawn, bound: { exactly: 1 } },
    { what: 'that keystroke', measured, unit: 'ms', bound: { most: 4 } },
  ];
}
