import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { AutoComplete } from '@/design-system/fields/AutoComplete';
import { Caption } from '@/design-system/fields/ChoiceRow';
import { Dropdown } from '@/design-system/fields/Dropdown';
import { DropdownField } from '@/design-system/fields/DropdownField';
import { FieldError } from '@/design-system/fields/FieldError';
import { AnswerPills } from '@/design-system/fields/PillChoice';
import { TextInput, type TextInputProps } from '@/design-system/fields/TextInput';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { Answers, Field, TextField } from './step';
import type { StepForm } from './useAccountStep';

interface EntryProps {
  form: StepForm;
  field: TextField;
}

const toOption = (label: string) => ({ label, value: label });

/** The error message below an answer. */
export function Flaw({ form, field }: { form: StepForm; field: Field }) {
  const flaw = form.flaws[field];
  return flaw ? <FieldError>{flaw}</FieldError> : null;
}

export const TextEntry = ({ form, field, ...look }: EntryProps & TextInputProps) => (
  <View>
    <TextInput
      size="sm"
      {...look}
      value={form.answers[field] ?? ''}
      isInvalid={!!form.flaws[field]}
      isDisabled={!form.isEditable}
      onChange={(text) => form.enter({ [field]: text })}
    />
    <Flaw form={form} field={field} />
  </View>
);

interface PillEntryProps extends EntryProps {
  question: string;
  options: readonly string[];
  columns: number;
  /** Explains the question when the user asks. */
  about?: { title: string; words: string };
  /** Turns the chosen label into answers. Without it, the label itself is the answer. */
  read?: (label: string) => Answers;
}

/** A question with a few possible answers. */
export function PillEntry({ form, field, question, options, columns, about, ...props }: PillEntryProps) {
  const { read = (label) => ({ [field]: label }) } = props;
  return (
    <View role="group" accessibilityLabel={question} style={{ gap: 8 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Caption>{question}</Caption>
        {about && <About {...about} />}
      </View>
      <AnswerPills
        options={options.map(toOption)}
        columns={columns}
        value={form.answers[field]}
        onSelect={form.isEditable ? (label) => form.enter(read(label)) : undefined}
      />
      <Flaw form={form} field={field} />
    </View>
  );
}

function About({ title, words }: { title: string; words: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Icon name="circled_info_white" size="xs" accessibilityLabel={title} onClick={() => setOpen(true)} />
      <BottomSheet isVisible={isOpen} onClose={() => setOpen(false)} accessibilityLabel={title}>
        <View style={{ gap: 8 }}>
          <Text variant="header3" weight={800}>
            {title}
          </Text>
          <Text variant="body" color="grey01_black04">
            {words}
          </Text>
        </View>
      </BottomSheet>
    </>
  );
}

interface ListEntryProps extends EntryProps {
  title: string;
  /** Shown while nothing is chosen. */
  prompt: string;
  /** The title of the sheet with the options. */
  heading: string;
  options: readonly string[];
  isDisabled?: boolean;
  read?: (label: string) => Answers;
}

/** A question with so many possible answers that they can be searched. */
export function ListEntry({ form, field, title, prompt, heading, options, ...props }: ListEntryProps) {
  const { read = (label) => ({ [field]: label }) } = props;
  const [isOpen, setOpen] = useState(false);
  const value = form.answers[field];
  const close = () => setOpen(false);
  return (
    <View style={{ gap: 8 }}>
      <Caption>{title}</Caption>
      <DropdownField
        label={prompt}
        labelColor="grey01_black04"
        options={[]}
        selected={value}
        isDisabled={!form.isEditable || props.isDisabled}
        onClick={() => setOpen(true)}
      />
      <Flaw form={form} field={field} />
      <AutoComplete
        label={heading}
        listLabel=""
        searchPlaceholder="Search"
        options={options.map(toOption)}
        selectedValue={value ? toOption(value) : undefined}
        onSelect={({ label }) => form.enter(read(label))}
        onSubmit={close}
        isVisible={isOpen}
        onClose={close}
      />
    </View>
  );
}

interface DropdownEntryProps extends EntryProps {
  title: string;
  prompt: string;
  options: readonly string[];
}

export const DropdownEntry = ({ form, field, title, prompt, options }: DropdownEntryProps) => (
  <View style={{ gap: 8 }}>
    <Caption>{title}</Caption>
    <Dropdown
      label={prompt}
      labelColor="grey01_black04"
      optionsTitle={prompt}
      options={options.map(toOption)}
      selected={form.answers[field]}
      isDisabled={!form.isEditable}
      hideClearCTA
      onSelect={(label) => form.enter({ [field]: label })}
    />
    <Flaw form={form} field={field} />
  </View>
);
