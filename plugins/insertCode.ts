import { CodeGenerator } from 'expo/config-plugins';

/** Adds code below a line of a generated file; a second run replaces what the first one added. */
export const insertCode = (source: string, tag: string, line: RegExp, code: string): string =>
  CodeGenerator.mergeContents({
    tag,
    src: source,
    newSrc: code,
    anchor: line,
    offset: 1,
    comment: '//',
  }).contents;
