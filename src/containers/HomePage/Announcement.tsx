/*
 * Shows the popup message from the store, and on closing writes it back emptied and hidden under
 * the same id.
 */
import { Popup } from '@/shared/components/sheets/Popup';
import { setPopup } from '@/shared/slices/boats';
import { useActions, useAppSelector } from '@/store/hooks';

/** The site's announcement, until it was read. */
export const Announcement = () => {
  const { id, title, message, imageUrl, hide } = useAppSelector(({ boats }) => boats.popupMessage);
  const setMessage = useActions(setPopup);
  // Tests for null and undefined by name, so an id of 0 still shows.
  if (id === undefined || id === null) return null;
  return (
    <Popup
      id={id}
      title={title}
      message={message}
      imageUrl={imageUrl}
      hide={hide}
      onClose={() => setMessage({ id, title: null, message: null, imageUrl: '', hide: true })}
    />
  );
};
