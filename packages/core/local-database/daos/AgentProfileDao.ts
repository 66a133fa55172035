import { injects } from '@core/injection';
import { type AgentProfileEntity, agentProfileTableScheme } from '../entities/AgentProfileEntity';
import { NonPersistentDatabase } from '../NonPersistentDatabase';

const { id: _, ...emptyProfile } = agentProfileTableScheme.entityOf();

/** Keeps the profile of one agent, whose row takes every profile that is written. */
export class AgentProfileDao {
  constructor(private readonly database: NonPersistentDatabase) {}

  /** Takes some fields of a profile; the others stay as they are. */
  upsertAgentProfile(profile: Partial<AgentProfileEntity>) {
    return this.database.write(async (rows) => {
      const stored = await rows.fetch(agentProfileTableScheme);
      for (const { id } of stored) {
        await rows.update(agentProfileTableScheme, id, (row) => Object.assign(row, profile));
      }
      if (stored.length > 0) return;

      await rows.create(agentProfileTableScheme, (row) => {
        const id = profile.agentId ? String(profile.agentId) : row.id;
        Object.assign(row, profile, { id });
      });
    });
  }

  /** Takes a whole profile: what it does not name is gone. */
  replaceAgentProfile(profile: Partial<AgentProfileEntity>) {
    return this.upsertAgentProfile({ ...emptyProfile, ...profile });
  }

  get(id: string) {
    return this.database.read((rows) => rows.find(agentProfileTableScheme, id));
  }

  /** Whoever's it is; nothing before the first one. */
  async current() {
    const [profile] = await this.database.read((rows) => rows.fetch(agentProfileTableScheme));
    return profile;
  }

  observeAgentProfile(id: string) {
    return this.database.observe(agentProfileTableScheme, id);
  }

  /** Before another agent's profile: the row would keep this agent's id and remaining fields. */
  clear() {
    return this.database.write((rows) => rows.destroy(agentProfileTableScheme));
  }
}
injects(AgentProfileDao, [NonPersistentDatabase], 'Singleton');
