/** What is let by a lease, in small letters without accents. */
export const HOME = [
  'wohn(?:ung|raume?|haus)|zimmer|gewerberaume|(?:tief)?(?:garagen)?stellplatz|lagerabteil',
  '(?:woon|bedrijfs)ruimte|woning|appartement|kamer(?! van)|(?:garage|opslag)box',
  'logement|maison|chambre|habitation|emplacement de stationnement',
  'vivienda|apartamento|habitacion|garaje|cochera|trastero',
  'appartamento|immobile|abita(?:zione|tivo)|alloggio|stanza|(?:posto|box) auto',
  'habitacao|garagem|mieszkanie|premises|apartment|garage',
].join('|');

const VEHICLE = [
  '(?:kraft)?fahrzeug|kfz|[pl]kw|auto|mietwagen|wohnmobil|motorrad|kennzeichen|kilometerstand',
  'voertuig|(?:bestel|huur)auto|camper|kenteken',
  'vehicule|voiture|immatriculation|kilometrage',
  'vehiculo|coche|furgoneta|motocicleta|matricula|kilometraje',
  '(?:auto)?veicolo|(?:auto)?vettura|furgone|targa|chilometr(?:i|aggio)',
  'veiculo|viatura|samochod|pojazd|vehicle',
].join('|');

const FIRST_NAMED = new RegExp(String.raw`\b(?:(?:${HOME})|(?<vehicle>${VEHICLE}))\b`);

/**
 * Whether a "Mietvertrag" or "contrato de alquiler" is about a car. Leases speak of cars too, and who rents one out may have a
 * garage: what is let is named first. The text is comparable, without accents, and begins with the heading.
 */
export function letsVehicle(text: string): boolean {
  return FIRST_NAMED.exec(text)?.groups?.vehicle !== undefined;
}
