import rizozUdudaPage from '../../../generated/pages/rizozUduda';
import { scriptJson } from '../../lib/page/json';
import type { MathsConfiguration } from './channel';

export const rizozUdudaDocument = (configuration: MathsConfiguration) =>
  rizozUdudaPage.replace(/<head[^>]*>/i, (head) => `${head}<script>window.mathsInitial=${scriptJson(configuration)}</script>`);
