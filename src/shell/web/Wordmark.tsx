/** No screen shows this yet. */
import { wordmarkSvg } from '../../pictures/wordmark';

/** The name of the app, for pages of a browser. */
export const Wordmark = () => <img src={`data:image/svg+xml;charset=utf-8,${encodeURIComponent(wordmarkSvg)}`} alt="Tembari" width={128} height={34} />;
