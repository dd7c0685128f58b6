/** Whether the toolkit's motion runs beside the script, so that busy script does not hold it up. */
export const hasNativeDriver = true;
