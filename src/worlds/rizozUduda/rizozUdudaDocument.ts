/*
 * Builds the page for a given configuration, which is set right after the opening head tag, ahead
 * of the scripts that follow there.
 */
import { rizozUdudaSounds } from '../../../generated/media/rizozUdudaSounds';
import rizozUdudaPage from '../../../generated/pages/rizozUduda';
import { withPageData } from '../../lib/page/data';
import { scriptJson } from '../../lib/page/json';
import type { MathsConfiguration } from './channel';

const page = withPageData(rizozUdudaPage, rizozUdudaSounds);

export const rizozUdudaDocument = (configuration: MathsConfiguration) =>
  page.replace(/<head[^>]*>/i, (head) => `${head}<script>window.mathsInitial=${scriptJson(configuration)}</script>`);
