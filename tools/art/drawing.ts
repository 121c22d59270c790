/** One packaged picture: its drawing, and the file under assets/ that is rendered from it. */
export interface Drawing {
  /** Path under assets/; the ending (.webp, .png, .jpg) decides the format. */
  file: string;
  width: number;
  height: number;
  /** A whole SVG text whose view box has the same proportions. */
  svg: string;
}
