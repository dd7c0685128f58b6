import type { Store } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { PROVIDERS, shouldReachEndpoint } from '@/constants/providers';

import type { AppDispatch, RootState } from './types';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
/** To ask for the state once, without a render when it changes. */
export const useAppStore = useStore.withTypes<Store<RootState> & { dispatch: AppDispatch }>();

export const useIsGuest = (): boolean =>
  useAppSelector(({ auth }) => auth.provider === PROVIDERS.GUEST);

/** With an account or as a guest. */
export const useIsUserSignedIn = (): boolean =>
  useAppSelector(({ auth }) => Boolean(auth.idToken && auth.deviceID));

export const useIsUserSignedOut = (): boolean => !useIsUserSignedIn();

/** Signed in with a real account, which has data on the server. */
export const useHasAccount = (): boolean =>
  useAppSelector(({ auth }) => auth.isLoggedIn && shouldReachEndpoint(auth.provider));

type Creator = (...args: never[]) => unknown;
type Dispatched<Action> = Action extends (...args: never[]) => infer Result ? Result : Action;
type Bound<C> = C extends (...args: infer Args) => infer Action
  ? (...args: Args) => Dispatched<Action>
  : never;
type BoundCreators<Creators> = Creators extends Creator
  ? Bound<Creators>
  : { [Index in keyof Creators]: Bound<Creators[Index]> };

/** Binds one action creator, or a list of them, to the store's dispatch. */
export const useActions = <const Creators extends Creator | readonly Creator[]>(
  creators: Creators,
): BoundCreators<Creators> => {
  const dispatch = useAppDispatch();
  return useMemo(() => {
    const bind =
      (creator: Creator) =>
      (...args: never[]) =>
        dispatch(creator(...args) as Parameters<AppDispatch>[0]);
    return (
      typeof creators === 'function' ? bind(creators) : creators.map(bind)
    ) as BoundCreators<Creators>;
  }, [creators, dispatch]);
};
