// The phone's script engine knows no plural rules.
import 'intl-pluralrules';
