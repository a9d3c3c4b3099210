import type { FidgetIndexEndpoints } from '../../src/api/fidgetIndex/records.ts';
import { fidgetBookById, fidgetBookInfo, fidgetBooks, itemCatalogue } from '../content/index.ts';
import { endpointsOf } from '../frame/endpoint.ts';
import { refuse } from '../frame/refuse.ts';
import { id } from '../frame/request.ts';

const endpoint = endpointsOf<FidgetIndexEndpoints>();

export const fidgetIndex = [
  endpoint('GET /fidgetIndex/fidgetIndexListV2', {
    run: ({ player }) => ({
      fidgetIndexList: fidgetBooks.map((book) => fidgetBookInfo(book, player.regionCode)),
    }),
  }),

  endpoint('GET /fidgetIndex/fidgetIndexItems', {
    request: { fidgetIndexId: id() },
    run: ({ store, player, request }) => {
      const book = fidgetBookById(request.fidgetIndexId);
      if (!book) refuse(404);
      const catalogue = itemCatalogue(player.regionCode, store.now());
      return {
        fidgetIndexItems: book.itemIds.flatMap((itemId) => {
          const item = catalogue.get(itemId);
          return item ? [{ id: itemId, itemId, item }] : [];
        }),
      };
    },
  }),
];
