/** The device's own scroll view tells of drags by itself. */
export const renderScrollComponent = undefined;
