import { type DocumentNode, Kind, parse, type SelectionSetNode } from 'graphql';
import type { Context } from 'hono';
import { json, refuse } from './checks';
import type { Env } from './World';

type Variables = Record<string, unknown>;
/** By their names; "" answers what has none. */
export type Operations = Record<string, (variables: Variables, c: Context<Env>) => unknown>;

/** Thrown by an operation, it ends the request with a GraphQL error. */
export class OperationRefused extends Error {
  constructor(
    readonly statusCode: number,
    readonly errors: string[],
    message = errors.join(),
  ) {
    super(message);
  }
}

/**
 * Answers GraphQL requests by the name of their operation. An operation returns all that it knows;
 * the reply holds what the document selects.
 */
export const graphql = (operations: Operations) => async (c: Context<Env>) => {
  const { query, variables = {} } = await json<{ query: string; variables?: Variables }>(
    c,
    'query',
  );
  const document = parse(query);
  const operation = document.definitions.find(({ kind }) => kind === Kind.OPERATION_DEFINITION);
  if (operation?.kind !== Kind.OPERATION_DEFINITION) throw refuse(400, 'No operation.');
  const run = operations[operation.name?.value ?? ''];
  if (!run) return c.notFound();
  try {
    const data = await run(variables, c);
    return c.json({ data: select(data, operation.selectionSet, { document, variables }) });
  } catch (error) {
    if (!(error instanceof OperationRefused)) throw error;
    const { message, statusCode, errors } = error;
    return c.json({ data: null, errors: [{ message, statusCode, errors }] });
  }
};

interface Request {
  document: DocumentNode;
  variables: Variables;
}

function select(
  value: unknown,
  selection: SelectionSetNode | undefined,
  request: Request,
): unknown {
  if (!selection || value == null) return value ?? null;
  if (Array.isArray(value)) return value.map((item) => select(item, selection, request));
  return Object.assign({}, ...selection.selections.map((node) => pick(value, node, request)));
}

function pick(value: object, node: SelectionSetNode['selections'][number], request: Request) {
  const isLeftOut = node.directives?.some(({ name, arguments: [condition] = [] }) => {
    const given = condition?.value;
    const isTrue =
      given?.kind === Kind.VARIABLE
        ? request.variables[given.name.value]
        : given?.kind === Kind.BOOLEAN && given.value;
    return name.value === (isTrue ? 'skip' : 'include');
  });
  if (isLeftOut) return {};
  if (node.kind === Kind.FIELD) {
    const field = (value as Record<string, unknown>)[node.name.value];
    return { [(node.alias ?? node.name).value]: select(field, node.selectionSet, request) };
  }
  if (node.kind === Kind.INLINE_FRAGMENT) return select(value, node.selectionSet, request);
  const fragment = request.document.definitions.find(
    (definition) =>
      definition.kind === Kind.FRAGMENT_DEFINITION && definition.name.value === node.name.value,
  );
  if (fragment?.kind !== Kind.FRAGMENT_DEFINITION)
    throw refuse(400, `No fragment ${node.name.value}.`);
  return select(value, fragment.selectionSet, request);
}
