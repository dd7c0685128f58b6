import { useLayoutEffect, useRef, type ComponentRef } from 'react';

import { Text } from '@/components/texts/Text';

import type { MeasuredTextProps } from './MeasuredText';

/** A new line begins where a letter stands further left than the one before. */
const linesOf = (element: Element): string[] => {
  const lines: string[] = [];
  let line = '';
  let left = -Infinity;
  const range = document.createRange();
  const nodes = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  while (nodes.nextNode()) {
    const text = nodes.currentNode.textContent ?? '';
    for (let at = 0; at < text.length; at += 1) {
      range.setStart(nodes.currentNode, at);
      range.setEnd(nodes.currentNode, at + 1);
      const letter = range.getBoundingClientRect();
      if (letter.width > 0) {
        if (letter.left < left) {
          lines.push(line);
          line = '';
        }
        left = letter.left;
      }
      line += text[at];
    }
  }
  return [...lines, line];
};

/** The browser has no `onTextLayout`, so the line breaks are measured in the DOM. */
export const MeasuredText = ({ onLines, ...text }: MeasuredTextProps) => {
  const element = useRef<ComponentRef<typeof Text>>(null);
  const report = useRef(onLines);
  useLayoutEffect(() => {
    const drawn: unknown = element.current;
    if (drawn instanceof Element) report.current(linesOf(drawn));
  }, []);
  return <Text {...text} ref={element} />;
};
