export * from './bodyParamTitles';
export * from './choiceTitles';
export * from './rangeTitles';
