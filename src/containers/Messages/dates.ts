import { format, isToday, isValid, isYesterday } from 'date-fns';

/** A row of the inbox has room for the time of today's messages and the day of older ones. */
export const formatInboxDate = (timestamp: string): string => {
  const date = new Date(timestamp);
  if (!isValid(date)) return '';
  if (isToday(date)) return format(date, 'h:mmaaa');
  return isYesterday(date) ? 'Yesterday' : format(date, 'MM/dd/yy');
};

const THREAD_DATE = new Intl.DateTimeFormat('en-US', {
  weekday: 'short',
  month: 'short',
  day: 'numeric',
  year: 'numeric',
  hour: 'numeric',
  minute: '2-digit',
  hour12: true,
});

/** A thread shows the whole date and time above each message. */
export const formatMessageDate = (timestamp?: string): string => {
  const date = new Date(timestamp ?? '');
  return isValid(date) ? THREAD_DATE.format(date) : '';
};
