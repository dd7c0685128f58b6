import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** The route that the calling component stands on; none outside a navigator. */
export const useRouteName = (): string | undefined => useContext(NavigationRouteContext)?.name;
