/*
 * Shows the shared web shelf with its companion fixed to "rupo".
 */
import { WebShelfRoute } from '../nursery/web/WebShelfRoute';

export default function RupoPage() {
  return <WebShelfRoute companion="rupo" />;
}
