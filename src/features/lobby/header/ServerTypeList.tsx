import { SERVER_TYPE_NUMBER } from '@/api/rooms/records';
import { i18n } from '@/i18n';
import { ViewSwitch } from '@/ui/page';
import type { Servers } from '../useServers';

const nameOf = (type: number) =>
  i18n.t(type === SERVER_TYPE_NUMBER.COMMON_TRADE ? 'TradeFidgets' : 'TradeRandomBox');

/** What is traded: fidgets or mystery boxes. */
export function ServerTypeList({ servers, serverType, selectType }: Servers) {
  if (serverType === undefined) return null;
  const types = [...new Set(servers.map(({ type }) => type))].sort((a, b) => a - b);
  return (
    <ViewSwitch
      views={types.map((type) => ({ id: type, text: nameOf(type) }))}
      selected={serverType}
      onSelect={(type) => type !== serverType && selectType(type)}
    />
  );
}
