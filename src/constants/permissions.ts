/** What the store keeps when the location cannot be had. */
export const PermissionFailures = {
  denied: {
    message: 'User location permission denied.',
    enabled: false,
    available: false,
    neverAskAgain: true,
  },
  unavailable: {
    message: 'User location is not available.',
    enabled: true,
    available: false,
    neverAskAgain: true,
  },
} as const;

export type PermissionFailure = (typeof PermissionFailures)[keyof typeof PermissionFailures];

const RESULTS = { GRANTED: 'granted', DENIED: 'denied', UNAVAILABLE: 'unavailable' } as const;
type PermissionResult = (typeof RESULTS)[keyof typeof RESULTS];

// Android has no permission for app tracking: every answer is granted.
const granted = async (): Promise<PermissionResult> => RESULTS.GRANTED;

export const trackingPermission = {
  checkPermission: granted,
  requestPermission: granted,
  RESULTS,
};

export const fetchUserAcceptedTrackingPermissions = async (): Promise<boolean> =>
  (await trackingPermission.checkPermission()) === RESULTS.GRANTED;
