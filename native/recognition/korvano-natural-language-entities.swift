// Finds the people, organisations, places and days that a text names. The text comes as {"text": …} through the standard
// input, and one JSON object goes out.
import Foundation
import NaturalLanguage

/// Whoever started it waits no longer, and may have ended meanwhile.
alarm(10)

struct Question: Decodable {
    let text: String
}

struct Entity: Encodable {
    let type: String
    let value: String
    /// The line around the value.
    let evidence: String
    let confidence: Double
}

struct Answer: Encodable {
    let ok = true
    let language: String?
    let entities: [Entity]
}

struct FailureAnswer: Encodable {
    let ok = false
    let error: String
}

func lineAround(_ range: Range<String.Index>, in text: String) -> String {
    text[text.lineRange(for: range)].trimmingCharacters(in: .whitespacesAndNewlines)
}

func findNames(in text: String) -> [Entity] {
    let types: [NLTag: String] = [
        .personalName: "person", .organizationName: "organization", .placeName: "location",
    ]
    let tagger = NLTagger(tagSchemes: [.nameType])
    tagger.string = text
    var entities: [Entity] = []
    tagger.enumerateTags(
        in: text.startIndex..<text.endIndex, unit: .word, scheme: .nameType,
        options: [.omitWhitespace, .omitPunctuation, .joinNames]
    ) { tag, range in
        if let tag, let type = types[tag] {
            let likelihoods = tagger.tagHypotheses(
                at: range.lowerBound, unit: .word, scheme: .nameType, maximumCount: 1
            ).0
            entities.append(
                Entity(
                    type: type, value: String(text[range]), evidence: lineAround(range, in: text),
                    confidence: likelihoods[tag.rawValue] ?? 0.78))
        }
        return true
    }
    return entities
}

func findDays(in text: String) throws -> [Entity] {
    let detector = try NSDataDetector(types: NSTextCheckingResult.CheckingType.date.rawValue)
    return detector.matches(in: text, range: NSRange(text.startIndex..., in: text)).compactMap { match in
        guard let range = Range(match.range, in: text) else { return nil }
        return Entity(
            type: "date", value: String(text[range]), evidence: lineAround(range, in: text), confidence: 0.78)
    }
}

func printAnswer<Message: Encodable>(_ answer: Message) throws {
    FileHandle.standardOutput.write(try JSONEncoder().encode(answer))
}

do {
    let question = try JSONDecoder().decode(
        Question.self, from: FileHandle.standardInput.readDataToEndOfFile())
    let entities = findNames(in: question.text) + (try findDays(in: question.text))
    let language = NLLanguageRecognizer.dominantLanguage(for: question.text)?.rawValue
    try printAnswer(Answer(language: language, entities: entities))
} catch {
    try printAnswer(FailureAnswer(error: error.localizedDescription))
}
