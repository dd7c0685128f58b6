/*
 * Loads the account and its profile over HTTP, keeps each fresh for an hour and saves changes to
 * the profile. The hooks share their query options with any code that needs the same cache
 * entries. A saved change is first merged into the cached profile, then everything under the
 * common key is marked stale, so the server's answer replaces the merge.
 */
import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { UseQueryOptions } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { http } from '@/store';
import { handleQuaymartAPIError, isGone } from '@/utils/http';

import { passOnHttpErrors } from './passOn';

const ONE_HOUR_MS = 60 * 60 * 1000;

/** The account; its user name is the e-mail address. */
export type UserRecord = { username: string; firstname?: string; lastname?: string };

export type UserProfileRecord = {
  firstname?: string;
  lastname?: string;
  phone?: string;
  address?: { street?: string; street2?: string; city?: string; state?: string; zip?: string };
};

type CallerOptions<Data> = Partial<UseQueryOptions<Data>>;

const all = ['user'] as const;

/**
 * Both keys begin with `all`, so invalidating that prefix reaches the account and the profile
 * together.
 */
export const userKeys = {
  all,
  user: [...all, 'currentUser'] as const,
  profile: [...all, 'profile'] as const,
};

const read = async <Data>(route: string) => (await http.get<Data>(route)).data;

export const userQueryOptions = {
  user: () =>
    queryOptions<UserRecord>({
      queryKey: userKeys.user,
      queryFn: () =>
        passOnHttpErrors(() => read(API_ROUTES.USER), 'Unable to load user info.', 'fetchUserInfo'),
      staleTime: ONE_HOUR_MS,
    }),
  profile: () =>
    queryOptions<UserProfileRecord>({
      queryKey: userKeys.profile,
      // The cached profile is the fallback, so a refetch right after the first save does not blank
      // out what was just entered. With nothing cached the result is `{}`, since a query may not
      // resolve to undefined.
      queryFn: ({ client }) =>
        passOnHttpErrors(
          () =>
            read<UserProfileRecord>(API_ROUTES.PROFILE).catch((error: unknown) => {
              // The backend's way to say that the account has no profile yet, or only just has one.
              if (isGone(error)) return client.getQueryData(userKeys.profile) ?? {};
              // Any other failure goes on to `passOnHttpErrors`.
              throw error;
            }),
          'Unable to load profile info.',
          'fetchUserProfile',
        ),
      staleTime: ONE_HOUR_MS,
    }),
};

/**
 * The query's own options are spread last, so a caller can add settings such as `enabled` but
 * cannot replace the key, the fetch or the stale time.
 */
export const useUser = (options?: CallerOptions<UserRecord>) =>
  useQuery({ ...options, ...userQueryOptions.user() });

export const useUserProfile = (options?: CallerOptions<UserProfileRecord>) =>
  useQuery({ ...options, ...userQueryOptions.profile() });

const updateProfile = async (profile: UserProfileRecord) => {
  try {
    return (await http.post<UserProfileRecord>(API_ROUTES.PROFILE, profile)).data;
  } catch (error) {
    return handleQuaymartAPIError({
      apiError: error,
      defaultErrorMessage: 'Unable to update profile.',
      overrideErrorMessage: "Couldn't edit profile. Please try again.",
    });
  }
};

export const useUpdateProfileMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: updateProfile,
    // Without a network it fails at once, and the user hears of it.
    networkMode: 'always',
    // The merge uses what was sent, not the answer. It is shallow: fields left out keep their
    // cached values, while a sent `address` takes the place of the whole cached one.
    onSuccess: (_answer, profile) => {
      // Update the cache directly, so that the change shows even if the refetch fails.
      queryClient.setQueryData<UserProfileRecord>(userKeys.profile, (old) => ({
        ...old,
        ...profile,
      }));
      // Not awaited, so the mutation finishes without waiting for the refetch.
      void queryClient.invalidateQueries({ queryKey: userKeys.all });
    },
  });
};
