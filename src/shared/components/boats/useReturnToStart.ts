import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

/** Calls back when the user comes back to the screen, not when it first shows. */
export const useReturn = (onReturn: () => void) => {
  const navigation = useContext(NavigationContext);
  const wasLeft = useRef(false);
  const handleReturn = useEffectEvent(onReturn);

  useEffect(() => {
    const removers = [
      navigation?.addListener('blur', () => {
        wasLeft.current = true;
      }),
      navigation?.addListener('focus', () => {
        if (wasLeft.current) handleReturn();
        wasLeft.current = false;
      }),
    ];
    return () => removers.forEach((remove) => remove?.());
  }, [navigation]);
};
