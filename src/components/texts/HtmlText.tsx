/*
 * Parses HTML into blocks of runs and draws them with native texts, so no web view is involved.
 * Each block becomes a row with an optional list marker and one text, in which every run is a
 * nested span. Styles are layered from the theme's defaults to the caller's `look`, at block,
 * text, heading and bold level.
 */
import { useMemo } from 'react';
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native';

import { openLink } from '@/lib/openLink';
import { spacing, useStyles, type Theme } from '@/theme';
import { readHtml, type HtmlRun } from '@/utils/html';

import { Text, TextSpan } from './Text';

/**
 * The indent of one list level and also the least width of a marker. The marker is pulled left by
 * the same amount, so the words of a level 2 item start at twice this inset, with the marker
 * hanging before them.
 */
const LIST_INSET = spacing.md + spacing.xs;

interface HtmlTextProps {
  html: string;
  /** Overrides the default styles, which are those of boat descriptions. */
  look?: { block?: ViewStyle; text?: TextStyle; bold?: TextStyle; headings?: TextStyle[] };
  testID?: string;
}

/** Draws text from outside: its words, its emphasis and its links, in the app's own type. */
export const HtmlText = ({ html, look, testID }: HtmlTextProps) => {
  const styles = useStyles(createStyles);
  // Parsed again only when the HTML changes, not on each render.
  const blocks = useMemo(() => readHtml(html), [html]);

  // Only runs with an address get a role and a press handler. The link style comes last, so its
  // colour wins over one set by `look.bold`.
  const drawRun = ({ text, bold, italic, underline, href }: HtmlRun, index: number) => (
    <TextSpan
      key={index}
      role={href ? 'link' : undefined}
      onPress={href ? () => openLink(href) : undefined}
      style={[
        bold && [styles.bold, look?.bold],
        italic && styles.italic,
        underline && styles.underline,
        href && styles.link,
      ]}
    >
      {text}
    </TextSpan>
  );

  // Heading styles are counted from 1: heading 2 takes `headings[1]`. An ordinary block has
  // heading 0, which reads index -1, finds undefined and adds no style.
  return (
    <View testID={testID}>
      {blocks.map(({ runs, heading = 0, level, marker }, index) => {
        // True only between two list blocks, which get the small gap. The last item of a list,
        // followed by level 0 or by nothing, gets the wide gap and `look.block` like a paragraph.
        const isInList = level > 0 && blocks[index + 1]?.level;
        return (
          <View
            key={index}
            style={[
              styles.block,
              { marginLeft: level * LIST_INSET, marginBottom: isInList ? spacing.xs : spacing.sm },
              !isInList && look?.block,
            ]}
          >
            {marker && <Text style={[styles.text, look?.text, styles.marker]}>{marker}</Text>}
            <Text style={[styles.text, look?.text, look?.headings?.[heading - 1], styles.words]}>
              {runs.map(drawRun)}
            </Text>
          </View>
        );
      })}
    </View>
  );
};

/**
 * `words` needs its flex to wrap in the width left beside the marker; otherwise a long line would
 * run out of the row.
 */
const createStyles = ({ typography, colors }: Theme) =>
  StyleSheet.create({
    block: { flexDirection: 'row' },
    text: { ...typography.bodyDefault, color: colors.basic.text.secondary },
    words: { flex: 1 },
    marker: { minWidth: LIST_INSET, marginLeft: -LIST_INSET },
    bold: { fontWeight: '600' },
    italic: { fontStyle: 'italic' },
    underline: { textDecorationLine: 'underline' },
    link: { color: colors.link.text.default, textDecorationLine: 'underline' },
  });
