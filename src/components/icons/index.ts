import { controlIcons } from './controlIcons';
import { HeartIcon } from './HeartIcon';
import { lineIcons } from './lineIcons';
import { QMLogoSystemMessage } from './QMLogoSystemMessage';
import { ShareIcon } from './ShareIcon';

export type { IconProps } from './types';

/** Every pictogram that screens share, by name. */
export const icons = { ...lineIcons, ...controlIcons, HeartIcon, ShareIcon, QMLogoSystemMessage };
