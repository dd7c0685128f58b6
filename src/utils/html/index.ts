export { descriptionToDisplayHtml } from './descriptionToDisplayHtml';
export { readHtml, type HtmlBlock, type HtmlRun } from './readHtml';
