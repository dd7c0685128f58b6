import { useAppSelector } from '@/store/hooks';

/** False while a stored session is restored or a sign-out runs. */
export const useShouldDisplayLoginPanel = (): boolean =>
  useAppSelector(({ auth }) => !auth.isWorking);
