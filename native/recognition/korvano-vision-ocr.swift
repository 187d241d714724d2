// Recognises text:   korvano-vision-ocr FILE
// Draws PDF pages:   korvano-vision-ocr --render-pages FILE FOLDER LIMIT SELECTION
// Prints one JSON object. A document's password comes in the environment.
import AppKit
import Foundation
import ImageIO
import PDFKit
import UniformTypeIdentifiers
import Vision

let dotsPerInch: CGFloat = 200
let longestEdge: CGFloat = 4000

struct Failure: Error {
    let message: String
}

struct Fragment: Encodable {
    struct Box: Encodable {
        let x, y, width, height: CGFloat
    }
    let text: String
    /// Fractions of the page, from its bottom left corner.
    let boundingBox: Box
    let confidence: Float
}

struct RecognisedPage: Encodable {
    let pageNumber: Int
    let text: String
    let confidence: Float
    let fragments: [Fragment]
}

struct Recognition: Encodable {
    let ok = true
    let rawText: String
    let pageCount: Int
    let confidence: Float
    let pages: [RecognisedPage]
    let warnings: [String] = []
}

struct DrawnPage: Encodable {
    let pageNumber: Int
    let path: String
}

struct Drawing: Encodable {
    let ok = true
    let pageCount: Int
    let pages: [DrawnPage]
}

struct FailureAnswer: Encodable {
    let ok = false
    let error: String
}

func printAnswer<Answer: Encodable>(_ answer: Answer) throws {
    FileHandle.standardOutput.write(try JSONEncoder().encode(answer))
}

func average(_ values: [Float]) -> Float {
    values.isEmpty ? 0 : values.reduce(0, +) / Float(values.count)
}

func recognise(_ image: CGImage, orientation: CGImagePropertyOrientation, pageNumber: Int) throws -> RecognisedPage {
    let request = VNRecognizeTextRequest()
    request.recognitionLevel = .accurate
    request.usesLanguageCorrection = true
    if #available(macOS 13.0, *) {
        request.automaticallyDetectsLanguage = true
    }
    try VNImageRequestHandler(cgImage: image, orientation: orientation).perform([request])
    let fragments = (request.results ?? []).compactMap { observation -> Fragment? in
        guard let candidate = observation.topCandidates(1).first else { return nil }
        let box = observation.boundingBox
        return Fragment(
            text: candidate.string,
            boundingBox: .init(x: box.minX, y: box.minY, width: box.width, height: box.height),
            confidence: candidate.confidence
        )
    }
    return RecognisedPage(
        pageNumber: pageNumber,
        text: fragments.map(\.text).joined(separator: "\n"),
        confidence: average(fragments.map(\.confidence)),
        fragments: fragments
    )
}

func openDocument(_ path: String) throws -> PDFDocument {
    guard let document = PDFDocument(url: URL(fileURLWithPath: path)) else {
        throw Failure(message: "The PDF could not be opened.")
    }
    guard document.isLocked else { return document }
    guard let password = ProcessInfo.processInfo.environment["KORVANO_DOCUMENT_PASSWORD"], !password.isEmpty else {
        throw Failure(message: "document_password_required")
    }
    guard document.unlock(withPassword: password) else {
        throw Failure(message: "document_password_incorrect")
    }
    return document
}

/// The page as it is printed, on white.
func draw(_ page: PDFPage) throws -> CGImage {
    let bounds = page.bounds(for: .cropBox)
    let isOnItsSide = page.rotation % 180 != 0
    let size = isOnItsSide ? CGSize(width: bounds.height, height: bounds.width) : bounds.size
    let scale = min(dotsPerInch / 72, longestEdge / max(size.width, size.height))
    let width = Int((size.width * scale).rounded(.up))
    let height = Int((size.height * scale).rounded(.up))
    guard
        let context = CGContext(
            data: nil, width: width, height: height, bitsPerComponent: 8, bytesPerRow: 0,
            space: CGColorSpaceCreateDeviceRGB(), bitmapInfo: CGImageAlphaInfo.noneSkipLast.rawValue
        )
    else { throw Failure(message: "The page could not be drawn.") }
    context.setFillColor(CGColor(red: 1, green: 1, blue: 1, alpha: 1))
    context.fill(CGRect(x: 0, y: 0, width: width, height: height))
    context.scaleBy(x: scale, y: scale)
    page.draw(with: .cropBox, to: context)
    guard let image = context.makeImage() else { throw Failure(message: "The page could not be drawn.") }
    return image
}

func recognisePdf(_ path: String) throws -> [RecognisedPage] {
    let document = try openDocument(path)
    return try (0..<document.pageCount).compactMap { index in
        try autoreleasepool {
            guard let page = document.page(at: index) else { return nil }
            return try recognise(draw(page), orientation: .up, pageNumber: index + 1)
        }
    }
}

func recognisePictures(_ path: String) throws -> [RecognisedPage] {
    guard let source = CGImageSourceCreateWithURL(URL(fileURLWithPath: path) as CFURL, nil) else {
        throw Failure(message: "The picture could not be opened.")
    }
    return try (0..<CGImageSourceGetCount(source)).map { index in
        try autoreleasepool {
            guard let image = CGImageSourceCreateImageAtIndex(source, index, nil) else {
                throw Failure(message: "The picture could not be opened.")
            }
            let properties = CGImageSourceCopyPropertiesAtIndex(source, index, nil) as? [CFString: Any]
            let orientation = (properties?[kCGImagePropertyOrientation] as? UInt32)
                .flatMap(CGImagePropertyOrientation.init(rawValue:))
            return try recognise(image, orientation: orientation ?? .up, pageNumber: index + 1)
        }
    }
}

/// The named pages; else every page of a short document, or its first and its last ones.
func selectPages(pageCount: Int, limit: Int, selection: String) -> [Int] {
    let pages = Array(1...max(1, pageCount))
    let parts = selection.split(separator: ":")
    if parts.count == 2, parts[0] == "pages" {
        let named = Set(parts[1].split(separator: ",").compactMap { Int($0) })
        return pages.filter { named.contains($0) }
    }
    guard limit > 0, pageCount > limit else { return pages }
    let isSelection = parts.count == 3 && parts[0] == "first-last"
    let first = isSelection ? Int(parts[1]) ?? limit : limit
    let last = isSelection ? Int(parts[2]) ?? 0 : 0
    return pages.filter { $0 <= first || $0 > pageCount - last }
}

func renderPages(_ arguments: [String]) throws -> Drawing {
    guard arguments.count >= 2 else { throw Failure(message: "The file and the output folder are missing.") }
    let document = try openDocument(arguments[0])
    let folder = URL(fileURLWithPath: arguments[1], isDirectory: true)
    let limit = arguments.count > 2 ? Int(arguments[2]) ?? 0 : 0
    let selection = arguments.count > 3 ? arguments[3] : ""
    let numbers = selectPages(pageCount: document.pageCount, limit: limit, selection: selection)
    let pages = try numbers.compactMap { number -> DrawnPage? in
        try autoreleasepool {
            guard let page = document.page(at: number - 1) else { return nil }
            let file = folder.appendingPathComponent(String(format: "page-%04d.jpg", number))
            guard
                let destination = CGImageDestinationCreateWithURL(
                    file as CFURL, UTType.jpeg.identifier as CFString, 1, nil
                )
            else { throw Failure(message: "The page could not be written.") }
            let options = [kCGImageDestinationLossyCompressionQuality: 0.92] as CFDictionary
            CGImageDestinationAddImage(destination, try draw(page), options)
            guard CGImageDestinationFinalize(destination) else {
                throw Failure(message: "The page could not be written.")
            }
            return DrawnPage(pageNumber: number, path: file.path)
        }
    }
    return Drawing(pageCount: document.pageCount, pages: pages)
}

func recogniseFile(_ path: String) throws -> Recognition {
    let isPdf = path.lowercased().hasSuffix(".pdf")
    let pages = try isPdf ? recognisePdf(path) : recognisePictures(path)
    return Recognition(
        rawText: pages.map(\.text).filter { !$0.isEmpty }.joined(separator: "\n\n"),
        pageCount: pages.count,
        confidence: average(pages.flatMap(\.fragments).map(\.confidence)),
        pages: pages
    )
}

umask(0o077)
let arguments = Array(CommandLine.arguments.dropFirst())
do {
    if arguments.first == "--render-pages" {
        try printAnswer(renderPages(Array(arguments.dropFirst())))
    } else if let path = arguments.first {
        try printAnswer(recogniseFile(path))
    } else {
        throw Failure(message: "No file was given.")
    }
} catch {
    try? printAnswer(FailureAnswer(error: (error as? Failure)?.message ?? error.localizedDescription))
    exit(1)
}
