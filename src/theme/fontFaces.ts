// The native build embeds the fonts: nothing to load.
export {};
