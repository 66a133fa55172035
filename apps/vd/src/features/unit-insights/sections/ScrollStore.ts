import { featureStore } from '@vd/domain/featureStore';
import { makeAutoObservable, observableRef } from 'mobx';
import { createRef, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import type { SectionMapping } from './sectionMappings';

/** Left free above a section. */
const margin = 12;

type Handle = RefObject<View | null>;
type SectionRefs = Record<string, Record<string, Handle>>;

/** Knows where the sections of the open page are, and moves to them. */
export class ScrollStore {
  readonly scrollViewRef = createRef<ScrollView>();
  /** All that is scrolled: the sections are measured from its top. */
  readonly contentRef = createRef<View>();
  sectionRefs: SectionRefs = {};
  currentSectionMapping?: SectionMapping = undefined;
  /** By the name that is shown. */
  selectedSection = '';
  showModal = false;

  constructor() {
    makeAutoObservable(
      this,
      {
        scrollViewRef: false,
        contentRef: false,
        sectionRefs: observableRef,
        currentSectionMapping: observableRef,
      },
      { autoBind: true },
    );
  }

  initializeScrollRefs(mapping: SectionMapping) {
    this.currentSectionMapping = mapping;
    this.sectionRefs = Object.fromEntries(
      Object.entries(mapping).map(([group, sections]) => [
        group,
        Object.fromEntries(Object.keys(sections).map((key) => [key, createRef<View>()])),
      ]),
    );
  }

  setSelectedSection(name: string) {
    this.selectedSection = name;
  }

  setShowModal(isShown: boolean) {
    this.showModal = isShown;
  }

  scrollToSection(name: string) {
    this.setSelectedSection(name);
    for (const [group, sections] of Object.entries(this.currentSectionMapping ?? {})) {
      const key = Object.keys(sections).find((one) => sections[one] === name);
      if (key) return this.scrollTo(group, key);
    }
  }

  private scrollTo(group: string, key: string) {
    const content = this.contentRef.current;
    if (!content) return;
    this.sectionRefs[group]?.[key]?.current?.measureLayout(content, (_, y) =>
      this.scrollViewRef.current?.scrollTo({ y: Math.max(0, y - margin), animated: true }),
    );
  }

  clear() {
    this.sectionRefs = {};
    this.currentSectionMapping = undefined;
    this.selectedSection = '';
    this.showModal = false;
  }
}

export const scrollStoreOf = featureStore(() => new ScrollStore());
