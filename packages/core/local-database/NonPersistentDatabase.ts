import { Turns } from '@core/lifecycle';
import { openDatabase, type RunStatement } from '@platform/database';
import {
  concatMap,
  distinctUntilChanged,
  filter,
  mergeAll,
  Observable,
  Subject,
  startWith,
} from 'rxjs';
import { agentProfileTableScheme } from './entities/AgentProfileEntity';
import { entitlementsTableSchema } from './entities/EntitlementEntity';
import { featuresTableSchema } from './entities/FeaturesEntity';
import { listingCreationTableScheme } from './entities/ListingCreationEntity';
import { listingRuleTableScheme } from './entities/ListingRuleEntity';
import { propertyTypeTableScheme } from './entities/PropertyTypeEntity';
import { referenceDataTableScheme } from './entities/ReferenceDataEntity';
import { userTableScheme } from './entities/UserEntity';
import { Rows, type Where } from './store/Rows';
import type { Columns, Entity, Table } from './store/Table';
import { type Change, Writer } from './store/Writer';

const tables: readonly Table[] = [
  listingCreationTableScheme,
  propertyTypeTableScheme,
  referenceDataTableScheme,
  userTableScheme,
  listingRuleTableScheme,
  featuresTableSchema,
  entitlementsTableSchema,
  agentProfileTableScheme,
];

/**
 * The drafts and cached server data of one launch, in SQLite.
 *
 * It lies in memory and opens with the first change: until then every table is known to be empty,
 * and neither the start of the app nor a reader waits for SQLite.
 */
export class NonPersistentDatabase {
  private readonly version = Date.now();
  private connection?: Promise<RunStatement>;
  private readonly turns = new Turns();
  private readonly changes = new Subject<readonly Change[]>();

  constructor(readonly name: string) {}

  /** Every launch has a version of its own, so that nothing is ever taken over from another. */
  get schema() {
    return { version: this.version, tables };
  }

  read<T>(query: (rows: Rows) => Promise<T>) {
    return this.turns.run(() => query(new Rows(this.runIfOpen)));
  }

  /**
   * Runs a writer block: alone, and as a whole or not at all. The block reads and writes through
   * what it is given; anything else that it asked of the database would wait for the block's end.
   */
  write<T>(block: (rows: Writer) => Promise<T>) {
    return this.turns.run(async () => {
      const writer = new Writer(this.runIfOpen, this.run);
      try {
        const result = await block(writer);
        await writer.end('COMMIT');
        this.changes.next(writer.changes);
        return result;
      } catch (error) {
        // SQLite ends the transaction itself after some errors; then there is none to roll back.
        await writer.end('ROLLBACK').catch(() => {});
        throw error;
      }
    });
  }

  /** Empties every table; for use in a writer block. */
  async reset(rows: Writer) {
    if (!this.connection) return; // nothing has been written yet
    for (const table of this.schema.tables) await rows.destroy(table);
  }

  /** The row now and after each write to it, until it is destroyed; fails when there is none now. */
  observe<C extends Columns>(table: Table<C>, id: string) {
    return new Observable<Entity<C>>((subscriber) => {
      const show = ({ stored }: Change) => {
        if (stored) subscriber.next(table.entityOf(stored));
        else subscriber.complete();
      };
      const begin = async (rows: Rows) => {
        subscriber.next(await rows.find(table, id));
        // Still in the turn of this reading, so that no write is missed and none is seen twice.
        const changes = this.changes.pipe(mergeAll());
        subscriber.add(
          changes.pipe(filter((it) => it.table === table && it.id === id)).subscribe(show),
        );
      };
      this.read(begin).catch((error) => subscriber.error(error));
    });
  }

  /** The number of such rows now and whenever a write has changed it. */
  observeCount<C extends Columns>(table: Table<C>, where: Where<C>) {
    return this.changes.pipe(
      filter((changes) => changes.some((change) => change.table === table)),
      startWith(undefined),
      concatMap(() => this.read((rows) => rows.count(table, where))),
      distinctUntilChanged(),
    );
  }

  private readonly runIfOpen: RunStatement = async (sql, parameters) =>
    this.connection ? (await this.connection)(sql, parameters) : [];

  private readonly run: RunStatement = async (sql, parameters) => {
    this.connection ??= this.open();
    return (await this.connection)(sql, parameters);
  };

  private async open() {
    try {
      const run = await openDatabase();
      for (const sql of this.schema.tables.flatMap((table) => table.definition)) await run(sql);
      return run;
    } catch (error) {
      this.connection = undefined;
      throw new Error(`Database ${this.name}: ${error}`, { cause: error });
    }
  }
}
