/*
 * Declares the Roboto faces to the browser by adding a style sheet to the page as soon as the
 * module is imported. It exports nothing: the import itself is the effect.
 */
import { Roboto_300Light } from '@expo-google-fonts/roboto/300Light';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_500Medium_Italic } from '@expo-google-fonts/roboto/500Medium_Italic';
import { Roboto_600SemiBold } from '@expo-google-fonts/roboto/600SemiBold';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { Roboto_900Black } from '@expo-google-fonts/roboto/900Black';
import { Asset } from 'expo-asset';

/**
 * Each weight and style needs its own row; for one that is missing, the browser falls back to a
 * near face or imitates it.
 */
const FACES = [
  { weight: 300, style: 'normal', file: Roboto_300Light },
  { weight: 400, style: 'normal', file: Roboto_400Regular },
  { weight: 500, style: 'normal', file: Roboto_500Medium },
  { weight: 500, style: 'italic', file: Roboto_500Medium_Italic },
  { weight: 600, style: 'normal', file: Roboto_600SemiBold },
  { weight: 700, style: 'normal', file: Roboto_700Bold },
  { weight: 900, style: 'normal', file: Roboto_900Black },
];

// Text waits for its font ("block"), so that no line is drawn in another one first.
const sheet = document.createElement('style');
// All rules share one family name, so the browser picks the file by weight and style.
sheet.textContent = FACES.map(
  ({ weight, style, file }) =>
    `@font-face{font-family:Roboto;font-weight:${weight};font-style:${style};` +
    `font-display:block;src:url("${Asset.fromModule(file).uri}")}`,
).join('');
document.head.append(sheet);
