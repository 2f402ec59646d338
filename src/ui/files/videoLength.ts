const twoDigits = (number: number) => String(number).padStart(2, '0');

export const videoLength = (seconds: number) => `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(Math.floor(seconds) % 60)}`;
