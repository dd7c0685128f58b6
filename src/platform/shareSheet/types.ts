export interface ShareContent {
  message: string;
  url?: string;
  title?: string;
}

export interface ShareResult {
  action: 'sharedAction' | 'dismissedAction';
  /** Names the target, where the system tells it. */
  activityType?: string | null;
}

export type Share = (content: ShareContent) => Promise<ShareResult>;
