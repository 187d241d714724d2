# Recognises text:   korvano-windows-ocr.ps1 FILE
# Draws PDF pages:   korvano-windows-ocr.ps1 FILE -Mode render-pages -OutputDir FOLDER -MaxPages LIMIT -PageSelection SELECTION
# Prints one JSON object. A document's password comes in the environment.
param(
  [Parameter(Mandatory = $true, Position = 0)][string]$InputPath,
  [string]$Mode = 'recognize',
  [string]$OutputDir = '',
  [int]$MaxPages = 0,
  [string]$PageSelection = ''
)

$ErrorActionPreference = 'Stop'
[Console]::OutputEncoding = New-Object System.Text.UTF8Encoding $false

Add-Type -AssemblyName System.Runtime.WindowsRuntime
foreach ($type in @(
    'Windows.Storage.StorageFile, Windows.Storage, ContentType = WindowsRuntime',
    'Windows.Storage.Streams.InMemoryRandomAccessStream, Windows.Storage.Streams, ContentType = WindowsRuntime',
    'Windows.Data.Pdf.PdfDocument, Windows.Data.Pdf, ContentType = WindowsRuntime',
    'Windows.Graphics.Imaging.BitmapDecoder, Windows.Graphics.Imaging, ContentType = WindowsRuntime',
    'Windows.Graphics.Imaging.SoftwareBitmap, Windows.Graphics.Imaging, ContentType = WindowsRuntime',
    'Windows.Media.Ocr.OcrEngine, Windows.Media.Ocr, ContentType = WindowsRuntime'
  )) { [void][Type]::GetType($type, $true) }

$extensions = [System.WindowsRuntimeSystemExtensions].GetMethods()
$asTaskOfResult = $extensions | Where-Object {
  $_.Name -eq 'AsTask' -and $_.IsGenericMethod -and $_.GetParameters().Count -eq 1 -and
  $_.GetParameters()[0].ParameterType.Name -eq 'IAsyncOperation`1'
} | Select-Object -First 1
$asTask = $extensions | Where-Object {
  $_.Name -eq 'AsTask' -and -not $_.IsGenericMethod -and $_.GetParameters().Count -eq 1 -and
  $_.GetParameters()[0].ParameterType.Name -eq 'IAsyncAction'
} | Select-Object -First 1

function Wait-Result($operation, [Type]$type) {
  $asTaskOfResult.MakeGenericMethod($type).Invoke($null, @($operation)).GetAwaiter().GetResult()
}

function Wait-Action($action) {
  [void]$asTask.Invoke($null, @($action)).GetAwaiter().GetResult()
}

function Open-File {
  $path = (Resolve-Path -LiteralPath $InputPath).ProviderPath
  Wait-Result ([Windows.Storage.StorageFile]::GetFileFromPathAsync($path)) ([Windows.Storage.StorageFile])
}

function Open-Pdf {
  $file = Open-File
  $password = $env:KORVANO_DOCUMENT_PASSWORD
  try {
    if ($password) {
      return Wait-Result ([Windows.Data.Pdf.PdfDocument]::LoadFromFileAsync($file, $password)) ([Windows.Data.Pdf.PdfDocument])
    }
    return Wait-Result ([Windows.Data.Pdf.PdfDocument]::LoadFromFileAsync($file)) ([Windows.Data.Pdf.PdfDocument])
  } catch {
    # ERROR_WRONG_PASSWORD, for a missing one too.
    $reason = $_.Exception.GetBaseException()
    if ($reason.HResult -ne -2147023573) { throw }
    if ($password) { throw 'document_password_incorrect' }
    throw 'document_password_required'
  }
}

# The page as it is printed, 200 dots an inch; the size of a page is given in 96ths.
function Write-Page($document, [int]$pageNumber, $stream) {
  $page = $document.GetPage($pageNumber - 1)
  try {
    $scale = [Math]::Min(200 / 96, 4000 / [Math]::Max($page.Size.Width, $page.Size.Height))
    $options = New-Object Windows.Data.Pdf.PdfPageRenderOptions
    $options.DestinationWidth = [uint32][Math]::Ceiling($page.Size.Width * $scale)
    $options.DestinationHeight = [uint32][Math]::Ceiling($page.Size.Height * $scale)
    Wait-Action ($page.RenderToStreamAsync($stream, $options))
  } finally {
    $page.Dispose()
  }
}

function Read-Frame($engine, $frame, [int]$pageNumber) {
  $limit = [Windows.Media.Ocr.OcrEngine]::MaxImageDimension
  $longest = [Math]::Max($frame.OrientedPixelWidth, $frame.OrientedPixelHeight)
  $scale = [Math]::Min(1, $limit / $longest)
  $transform = New-Object Windows.Graphics.Imaging.BitmapTransform
  $transform.ScaledWidth = [uint32][Math]::Floor($frame.PixelWidth * $scale)
  $transform.ScaledHeight = [uint32][Math]::Floor($frame.PixelHeight * $scale)
  $bitmap = Wait-Result ($frame.GetSoftwareBitmapAsync(
      [Windows.Graphics.Imaging.BitmapPixelFormat]::Bgra8,
      [Windows.Graphics.Imaging.BitmapAlphaMode]::Premultiplied,
      $transform,
      [Windows.Graphics.Imaging.ExifOrientationMode]::RespectExifOrientation,
      [Windows.Graphics.Imaging.ColorManagementMode]::DoNotColorManage
    )) ([Windows.Graphics.Imaging.SoftwareBitmap])
  try {
    $result = Wait-Result ($engine.RecognizeAsync($bitmap)) ([Windows.Media.Ocr.OcrResult])
    $fragments = @(foreach ($line in $result.Lines) {
        foreach ($word in $line.Words) {
          $box = $word.BoundingRect
          @{
            text = $word.Text
            boundingBox = @{
              x = $box.X / $bitmap.PixelWidth
              y = $box.Y / $bitmap.PixelHeight
              width = $box.Width / $bitmap.PixelWidth
              height = $box.Height / $bitmap.PixelHeight
            }
          }
        }
      })
    # Windows OCR does not say how sure it is.
    @{
      pageNumber = $pageNumber
      text = (@($result.Lines | ForEach-Object { $_.Text }) -join "`n")
      confidence = $(if ($fragments.Count -gt 0) { 0.8 } else { 0 })
      fragments = $fragments
    }
  } finally {
    $bitmap.Dispose()
  }
}

function Open-Decoder($stream) {
  Wait-Result ([Windows.Graphics.Imaging.BitmapDecoder]::CreateAsync($stream)) ([Windows.Graphics.Imaging.BitmapDecoder])
}

function Read-Document {
  $engine = [Windows.Media.Ocr.OcrEngine]::TryCreateFromUserProfileLanguages()
  if ($null -eq $engine) { throw 'Windows has no language installed in which it recognises text.' }
  $pages = @()
  if ([IO.Path]::GetExtension($InputPath) -eq '.pdf') {
    $document = Open-Pdf
    for ($number = 1; $number -le $document.PageCount; $number++) {
      $stream = New-Object Windows.Storage.Streams.InMemoryRandomAccessStream
      try {
        Write-Page $document $number $stream
        $pages += Read-Frame $engine (Open-Decoder $stream) $number
      } finally {
        $stream.Dispose()
      }
    }
  } else {
    $stream = Wait-Result ((Open-File).OpenAsync([Windows.Storage.FileAccessMode]::Read)) ([Windows.Storage.Streams.IRandomAccessStream])
    try {
      $decoder = Open-Decoder $stream
      for ($number = 1; $number -le $decoder.FrameCount; $number++) {
        $frame = Wait-Result ($decoder.GetFrameAsync($number - 1)) ([Windows.Graphics.Imaging.BitmapFrame])
        $pages += Read-Frame $engine $frame $number
      }
    } finally {
      $stream.Dispose()
    }
  }
  $texts = @($pages | ForEach-Object { $_.text } | Where-Object { $_ })
  @{
    ok = $true
    rawText = ($texts -join "`n`n")
    pageCount = $pages.Count
    confidence = $(if ($texts.Count -gt 0) { 0.8 } else { 0 })
    pages = @($pages)
    warnings = @()
  }
}

function Write-Pages {
  $document = Open-Pdf
  $count = [int]$document.PageCount
  $first = $count
  $last = 0
  if ($MaxPages -gt 0 -and $count -gt $MaxPages) {
    $first = $MaxPages
    if ($PageSelection -match '^first-last:(\d+):(\d+)$') {
      $first = [int]$Matches[1]
      $last = [int]$Matches[2]
    }
  }
  $named = $(if ($PageSelection -match '^pages:([\d,]+)$') { @($Matches[1].Split(',') | ForEach-Object { [int]$_ }) })
  $pages = @()
  for ($number = 1; $number -le $count; $number++) {
    if ($named) {
      if ($named -notcontains $number) { continue }
    } elseif ($number -gt $first -and $number -le $count - $last) { continue }
    $path = Join-Path $OutputDir ('page-{0:d4}.png' -f $number)
    $stream = New-Object Windows.Storage.Streams.InMemoryRandomAccessStream
    $file = [IO.File]::Create($path)
    try {
      Write-Page $document $number $stream
      $stream.Seek(0)
      [System.IO.WindowsRuntimeStreamExtensions]::AsStreamForRead($stream).CopyTo($file)
    } finally {
      $file.Dispose()
      $stream.Dispose()
    }
    $pages += @{ pageNumber = $number; path = $path }
  }
  @{ ok = $true; pageCount = $count; pages = @($pages) }
}

try {
  $answer = $(if ($Mode -eq 'render-pages') { Write-Pages } else { Read-Document })
  [Console]::Out.Write(($answer | ConvertTo-Json -Depth 8 -Compress))
} catch {
  $message = $_.Exception.GetBaseException().Message
  [Console]::Out.Write((@{ ok = $false; error = $message } | ConvertTo-Json -Compress))
  exit 1
}
