export const base64Bytes = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
