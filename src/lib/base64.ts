export function base64Bytes(base64: string) {
  const text = atob(base64);
  const bytes = new Uint8Array(text.length);
  // Pages read many recordings while they open, and a callback for each byte would hold that up.
  for (let index = 0; index < text.length; index += 1) bytes[index] = text.charCodeAt(index);
  return bytes;
}
