/** Many people write Hindi without the dots below its letters, and with one kind of dot above them. */
export const plainHindi = (text: string) => text.normalize('NFC').replace(/\u093c/g, '').replace(/ँ/g, 'ं');
