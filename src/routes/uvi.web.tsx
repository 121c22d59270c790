/*
 * Shows the shared web shelf with its companion fixed to "uvi".
 */
import { WebShelfRoute } from '../nursery/web/WebShelfRoute';

export default function UviPage() {
  return <WebShelfRoute companion="uvi" />;
}
