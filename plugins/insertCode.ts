import { CodeGenerator } from 'expo/config-plugins';

/**
 * Adds code to a generated file, by default right below the given line; a second run replaces what
 * the first one added.
 */
export const insertCode = (
  source: string,
  tag: string,
  line: RegExp,
  code: string,
  offset = 1,
): string =>
  CodeGenerator.mergeContents({
    tag,
    src: source,
    newSrc: code,
    anchor: line,
    offset,
    comment: '//',
  }).contents;
