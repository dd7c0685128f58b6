/** What Android's screen reader says, after React Native's `ReactAccessibilityDelegate`. */
import type { Box } from '../layout.ts';
import { within } from './eyes.ts';
import { type Node, type Props, boxOf, isField, onChange, shown, viewOf } from './views.ts';

interface State {
  busy?: boolean;
  checked?: boolean | 'mixed';
  disabled?: boolean;
  expanded?: boolean;
  selected?: boolean;
}
interface Spoken extends Props {
  accessibilityState?: State;
  accessibilityValue?: { text?: string };
}
const propsOf = (node: Node): Spoken => {
  const { family, props } = viewOf(node);
  return { ...props, ...family.overrides };
};

/** By `role` or `accessibilityRole`; others are not spoken. */
const ROLES: Record<string, string> = {
  adjustable: 'slider',
  alert: 'alert',
  button: 'button',
  checkbox: 'checkbox',
  combobox: 'combo box',
  header: 'heading',
  heading: 'heading',
  image: 'image',
  imagebutton: 'button',
  img: 'image',
  link: 'link',
  menuitem: 'menu item',
  progressbar: 'progress bar',
  radio: 'radio button',
  search: 'edit box',
  slider: 'slider',
  switch: 'switch',
  tab: 'tab',
};

const isSilent = (node: Node) => propsOf(node).importantForAccessibility === 'no-hide-descendants';
/** From top to bottom, and from left to right where two stand side by side. */
const byPlace = (one: Node, other: Node) => {
  const [a, b] = [one, other].map((node) => boxOf(viewOf(node).family.tag)) as [Box, Box];
  const isAbove = (upper: Box, lower: Box) => Math.round(upper.y + upper.height - lower.y) <= 0;
  if (isAbove(a, b)) return -1;
  return isAbove(b, a) ? 1 : a.x - b.x || a.y - b.y;
};
/** A node's children, with views of `display: contents` replaced by their own children. */
const placed = (node: Node): Node[] =>
  within(node).flatMap((part) => (propsOf(part).display === 'contents' ? placed(part) : [part]));
const partsOf = (node: Node) =>
  placed(node)
    .filter((part) => !isSilent(part))
    .sort(byPlace);

/** Whether the screen reader can focus this view. */
const isStop = (node: Node) => {
  const { accessible, focusable, importantForAccessibility } = propsOf(node);
  const { family } = viewOf(node);
  const isControl = isField(family) || family.type === 'AndroidSwitch';
  return importantForAccessibility !== 'no' && Boolean(accessible || focusable || isControl);
};

const rawText = (node: Node): string =>
  (propsOf(node).text ?? '') + viewOf(node).children.map(rawText).join('');

/** A label, a state or a value takes the place of all texts in the view. */
const ownWords = (node: Node): string => {
  const { accessibilityLabel, accessibilityState, accessibilityValue, ...props } = propsOf(node);
  const { family } = viewOf(node);
  if (isField(family) && props.text) return props.text;
  const description = [
    accessibilityLabel,
    accessibilityState?.checked === 'mixed' && 'mixed',
    accessibilityState?.busy && 'busy',
    accessibilityValue?.text,
  ].filter(Boolean);
  if (description.length > 0) return description.join(', ');
  if (family.type === 'RCTText') return rawText(node);
  return isField(family) ? String(props.placeholder ?? '') : '';
};

const innerWords = (node: Node): string =>
  partsOf(node)
    .filter((part) => !isStop(part))
    .map(wordsOf)
    .filter(Boolean)
    .join(', ');
const wordsOf = (node: Node): string => ownWords(node) || innerWords(node);

const checkedState = (checked?: unknown) =>
  typeof checked === 'boolean' && (checked ? 'checked' : 'not checked');
const expandedState = (expanded?: boolean) =>
  expanded !== undefined && (expanded ? 'expanded' : 'collapsed');

interface Stop {
  node: Node;
  words: string;
}
/** What has been said as a part of the view around it is not said again. */
const stopsWithin = (node: Node): Stop[] =>
  isStop(node) ? stopsAt(node) : partsOf(node).flatMap(stopsWithin);
const stopsAt = (node: Node): Stop[] => {
  const parts = partsOf(node);
  if (!isStop(node) && !ownWords(node)) return parts.flatMap(stopsAt);
  const words = wordsOf(node);
  const isThere = words !== '' || Boolean(propsOf(node).onClick);
  return [...(isThere ? [{ node, words }] : []), ...parts.flatMap(stopsWithin)];
};

const isWindow = (node: Node) =>
  /^(ModalHostView|TrueSheetView)$/.test(viewOf(node).family.type) && partsOf(node).length > 0;
const windowsIn = (nodes: Node[]): Node[] =>
  nodes.flatMap((node) => [...(isWindow(node) ? [node] : []), ...windowsIn(partsOf(node))]);

/** The screen reader's focus stops in swipe order. An open modal or sheet hides the rest. */
const stops = () => {
  const top = windowsIn(shown()).at(-1);
  return (top ? [top] : shown()).flatMap(stopsAt);
};

/** A line for each stop: what is said there. */
export const spoken = () =>
  stops().map(({ node, words }) => {
    const { accessibilityState = {}, accessibilityRole, role = accessibilityRole } = propsOf(node);
    const { checked, disabled, expanded, selected } = accessibilityState;
    return [
      selected && 'selected',
      checkedState(checked),
      words,
      isField(viewOf(node).family) ? 'edit box' : ROLES[String(role)],
      disabled && 'disabled',
      expandedState(expanded),
    ]
      .filter(Boolean)
      .join(', ');
  });

/** Buttons without a name, texts lost behind a label, and what is said twice. */
export const misheard = () => {
  const all = stops();
  return all.flatMap(({ node, words }, index) => {
    if (words === '') return [`says nothing: ${propsOf(node).testID}`];
    const lost = isStop(node) ? '' : innerWords(node);
    if (!words.includes(lost)) return [`is not said: ${lost}`];
    const former = all[index - 1];
    // A field may repeat the text of the label beside it.
    const isLabel = [node, former?.node].some((one) => one && isField(viewOf(one).family));
    return words === former?.words && !isLabel ? [`says twice: ${words}`] : [];
  });
};

const liveTexts = new Map<number, string>();
const announcements: string[] = [];
/** Texts only: React Native flattens most views, and a flattened live view announces nothing. */
const listenTo = (node: Node) => {
  const { tag, type } = viewOf(node).family;
  const { accessibilityLiveRegion = 'none' } = propsOf(node);
  if (type === 'RCTText' && accessibilityLiveRegion !== 'none') {
    const text = rawText(node);
    if (text && text !== liveTexts.get(tag)) announcements.push(text);
    liveTexts.set(tag, text);
  }
  within(node).forEach(listenTo);
};
onChange(() => shown().forEach(listenTo));

/** What it has said by itself since last asked: live texts that appeared or changed. */
export const announced = () => announcements.splice(0);
