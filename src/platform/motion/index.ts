/** Whether `Animated` can use the native driver, which busy JavaScript does not hold up. */
export const hasNativeDriver = true;
