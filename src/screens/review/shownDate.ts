import '@/base/extensions';

/** The day of a time that the server sent. */
export const shownDate = (time: string | undefined) => time?.changeFormat(Date.commonDateFormat, 'yyyy.MM.dd') ?? '';
