import type { Attributes, Page } from '@/core/layout';
import { box, node } from '@/core/nodes';
import { named, picture, press, row, section } from '@/design-system/frame/sampleNodes';
import { badgeLooks, buttonLooks, pillLooks } from '@/design-system/theme/looks';
import { pillSizes } from '@/design-system/theme/sizes';

const button = (attributes: Attributes) => node('button', { actions: press, ...attributes });
const pill = (attributes: Attributes) => node('pills', { actions: press, ...attributes });
const columns = (...nodes: Page[]) =>
  box({ flexDirection: 'row', gap: 12 }, ...nodes.map((column) => box({ flex: 1 }, column)));

const listed = (table: object) => Object.keys(table).filter((name) => name !== 'ghostCritical');
const sentence = (name: string) => name[0]?.toUpperCase() + name.slice(1).replaceAll('_', ' ').toLowerCase();

const buttons = [
  section(
    'Button',
    'Starts one piece of work. A second press counts only when the first one has ended.',
    ...listed(buttonLooks).map((variant) =>
      named(
        sentence(variant),
        columns(
          button({ variant, title: 'Invest', isButtonFluid: true, size: 'medium' }),
          button({ variant, title: 'Disabled', isButtonFluid: true, size: 'medium', disabled: true }),
        ),
      ),
    ),
  ),
  section(
    'Button sizes',
    'Large at the end of a page, medium in cards, small in rows.',
    box(
      { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
      button({ title: 'Large' }),
      button({ title: 'Medium', size: 'medium' }),
      button({ title: 'Small', size: 'small' }),
    ),
    button({ title: 'As wide as the page', isButtonFluid: true }),
  ),
  section(
    'Button content',
    'An icon leads, follows or ends the label.',
    row(
      button({ title: 'Share', icon: 'share_black', size: 'small', iconSize: 'xs' }),
      button({
        title: 'Next',
        icon: 'right_arrow_black',
        iconPosition: 'right',
        size: 'small',
        iconSize: 'xs',
      }),
      button({ icon: 'search_black', size: 'small', iconSize: 'xs', accessibilityLabel: 'Search' }),
    ),
    button({
      title: 'Continue',
      icon: 'right_arrow_black',
      iconPosition: 'forward_leading',
      isButtonFluid: true,
    }),
    button({ title: 'A label that is much too long for the width of a small phone', isButtonFluid: true }),
  ),
  section(
    'Button at work',
    'The button keeps its size while it waits.',
    columns(
      button({ title: 'Loading', isLoading: true, isButtonFluid: true }),
      button({ title: 'Loading', isLoading: true, disableOnLoading: true, isButtonFluid: true }),
    ),
    button({
      title: 'Placing your order',
      isButtonFluid: true,
      isHaveProgressBar: true,
      progressBarPercentage: 60,
    }),
  ),
];

const choices = ['secondary', 'quinary', 'senary', 'nonary'];
const pills = [
  section(
    'Pills',
    'Small actions inside cards and rows.',
    ...listed(pillLooks).map((variant) =>
      named(
        sentence(variant),
        row(pill({ variant, label: 'Add money' }), pill({ variant, label: 'Disabled', isDisabled: true })),
      ),
    ),
    named(
      'Ghost, critical',
      row(
        pill({ variant: 'ghost', action: 'critical', label: 'Cancel order' }),
        pill({ variant: 'ghost', action: 'critical', label: 'Disabled', isDisabled: true }),
      ),
    ),
  ),
  section(
    'Pills as a choice',
    'The chosen one of a few: periods, filters, amounts.',
    ...choices.map((variant) =>
      named(
        sentence(variant),
        row(
          ...['1D', '1W', '1M', '1Y'].map((label, i) =>
            pill({ variant, label, isActive: i === 1, isBorder: true }),
          ),
        ),
      ),
    ),
  ),
  section(
    'Pill sizes and content',
    'With an icon, a badge or a shape of their own.',
    row(...Object.keys(pillSizes).map((size) => pill({ size, label: size.toUpperCase() }))),
    row(
      pill({ label: 'Filter', icon: 'filter_white', variant: 'quinary', isBorder: true }),
      pill({ label: 'More', icon: 'right_arrow_white', iconPosition: 'right' }),
      pill({ label: 'Round', borderRadius: 'xxl' }),
    ),
    row(
      pill({ label: 'Futures', variant: 'secondary', badgeLabel: 'New', badgePosition: 'top' }),
      pill({ label: 'Options', variant: 'secondary', badgeLabel: 'Popular', badgeVariant: 'popular' }),
    ),
    named(
      'Loading',
      row(
        pill({ label: 'Add money', isLoading: true }),
        pill({ label: 'Add money', isLoading: true, showActivityIndicator: true }),
      ),
    ),
  ),
];

const statuses = [
  section(
    'Badge',
    'Tells a status. States of orders bring their own words.',
    row(...listed(badgeLooks).map((variant) => node('badge', { variant, text: sentence(variant) }))),
    row(...['sm', 'md', 'lg'].map((size) => node('badge', { variant: 'completed', size }))),
  ),
  section(
    'Generic badge and chip',
    'Free colours, and a change of price.',
    row(
      node('genericBadge', { title: 'Tax saver', color: 'white_white' }),
      node('genericBadge', { title: 'Low risk', backgroundColor: 'black02', color: 'white', size: 'md' }),
    ),
    row(
      node('chip', { label: '2.45%', color: 'green', icon: 'up_triangle_white' }),
      node('chip', { label: '1.08%', color: 'red', icon: 'down_triangle_white' }),
      node('chip', { label: '0.00%' }),
      node('chip', { isLoading: true }),
    ),
  ),
];

const consent =
  "I agree to the <a href='/terms'>terms of service</a> and the <a href='/fees'>fee schedule</a>.";
const checkBox = (attributes: Attributes) => node('checkBox', { actions: press, ...attributes });
const radio = (attributes: Attributes) => node('radioInput', { actions: press, ...attributes });
const selection = [
  section(
    'Check box',
    'Consents and options that do not exclude one another.',
    checkBox({ isSelected: true, label: 'Send me the monthly statement' }),
    checkBox({ label: 'Use my wallet balance first, and take only the rest from my bank account' }),
    checkBox({ isSelected: true, hasLinks: true, labelVariant: 'body', label: consent }),
    checkBox({ isSelected: true, disabled: true, label: 'Required by law' }),
  ),
  section(
    'Radio input',
    'One of several options.',
    radio({ label: 'Savings account', value: 'SAVINGS', isSelected: true }),
    radio({ label: 'Current account', value: 'CURRENT' }),
    radio({ label: 'Overdraft account', value: 'OVERDRAFT', isDisabled: true }),
  ),
  section(
    'Switch button and toggle pill',
    'Other units for the same figure.',
    row(
      node('switchButton', { labels: ['₹', '%'] }),
      node('togglePill', {
        labels: ['1D', '1W', '1M'],
        icon: 'sort',
        iconSize: 'xxs',
        color: 'black02',
        px: 'xsm',
        py: 'xxs',
      }),
    ),
    node('switchButton', { labels: ['Returns', 'Invested', 'Current'], defaultIndex: 1 }),
  ),
];

/** A field without a listener takes no text. */
const typing = { onChange: { name: 'updateComponentState', identifiers: {} } } as const;
const fields = [
  section(
    'Input',
    'Text as it is typed.',
    node('input', { placeholder: 'Name as on your PAN card', actions: typing }),
    node('input', { value: 'HDFC0001234', accessibilityLabel: 'IFSC', actions: typing }),
    node('input', {
      isStyled: false,
      isBorder: true,
      prefix: '₹',
      value: '5000',
      suffix: 'a month',
      fontSize: 'lg',
      accessibilityLabel: 'Amount',
    }),
    node('input', { value: 'Cannot be changed', isDisabled: true, accessibilityLabel: 'Name' }),
    node('inputText', { placeholder: '000000', maxLength: 6, actions: typing }),
  ),
];

const wallet: Attributes = { icon: 'wallet_white', spacingBetween: '2b', alignItems: 'center' };
const others = [
  section(
    'Icon with text',
    'The caption stands on any side.',
    box(
      { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
      ...['left', 'top', 'bottom', 'right'].map((iconPosition) =>
        node('iconWithText', { ...wallet, text: sentence(iconPosition), iconPosition }),
      ),
    ),
    row(
      node('iconWithText', {
        icon: 'safe_shield_blue',
        text: 'On a disc',
        addIconBackground: true,
        spacingBetween: '1b',
        alignItems: 'center',
      }),
    ),
  ),
  section(
    'Shimmer',
    'Holds the place of what is still on its way, in exactly its size.',
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12 },
      node('shimmer', { style: { width: 40, height: 40, borderRadius: 20 } }),
      box(
        { flex: 1, gap: 8 },
        node('shimmer', { style: { width: '60%', height: 16, borderRadius: 8 } }),
        node('shimmer', { style: { width: '35%', height: 12, borderRadius: 6 } }),
      ),
      node('shimmer', { style: { width: 72, height: 28, borderRadius: 14 } }),
    ),
    node('shimmer', { style: { height: 120, borderRadius: 12 } }),
  ),
  section(
    'Zoom image',
    'A double tap or two fingers bring it closer.',
    node('zoomImage', { imageUrl: picture('news_1'), height: 180 }),
  ),
  section(
    'Bottom navigation',
    'The places of a page, side by side.',
    node(
      'bottomNav',
      {},
      ...['home', 'market', 'portfolio'].map((place, i) =>
        node(
          'bottomNavItem',
          { actions: press },
          node('iconWithText', {
            icon: `${place}_${i ? 'grey' : 'blue'}`,
            text: sentence(place),
            textVariant: 'label2',
            textColor: i ? 'grey01' : 'blue01',
            alignItems: 'center',
            spacingBetween: '1b',
          }),
        ),
      ),
    ),
  ),
];

export const controlSamples: readonly Page[] = [
  ...buttons,
  ...pills,
  ...statuses,
  ...selection,
  ...fields,
  ...others,
];
