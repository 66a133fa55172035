import { observable, runInAction, when } from 'mobx';
import type { ReactNode } from 'react';

interface Sent {
  content: ReactNode;
  /** Nobody gets to what lies beneath. */
  isModal: boolean;
}

const createDestination = () => ({
  children: observable.map<string, Sent>([], { deep: false }),
  /** The places that draw them. */
  containers: observable.set<string>(),
});

/** What is sent to each destination. Only the destination draws again when it changes. */
export class GatewayRegistry {
  private readonly destinations = new Map<string, ReturnType<typeof createDestination>>();
  private lastId = 0;

  private at(name: string) {
    const destination = this.destinations.get(name) ?? createDestination();
    this.destinations.set(name, destination);
    return destination;
  }

  /** Gives the id for a new child. */
  register(name: string) {
    this.lastId += 1;
    return `${name}-${this.lastId}`;
  }

  addChild(name: string, id: string, content: ReactNode, isModal = true) {
    runInAction(() => this.at(name).children.set(id, { content, isModal }));
  }

  unregister(name: string, id: string) {
    runInAction(() => this.at(name).children.delete(id));
  }

  addContainer(name: string, id: string) {
    runInAction(() => this.at(name).containers.add(id));
  }

  removeContainer(name: string, id: string) {
    runInAction(() => this.at(name).containers.delete(id));
  }

  /** Waits for something that lets nobody get to what lies beneath. Returns how to wait no longer. */
  whenCovered(name: string, run: () => void): () => void {
    const { children } = this.at(name);
    return when(() => [...children.values()].some(({ isModal }) => isModal), run);
  }

  /** When two screens hold the same destination, the one opened last draws. */
  childrenFor(name: string, container: string): [id: string, sent: Sent][] {
    const { children, containers } = this.at(name);
    return [...containers].at(-1) === container ? [...children] : [];
  }
}
