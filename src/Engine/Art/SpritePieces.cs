namespace Fenholt.Engine;

/// <summary>A rectangle of a large picture, in fractions of its size from the lower left corner.</summary>
/// <param name="IsSolid">Whether it is opaque and hides everything behind it.</param>
public readonly record struct SpritePiece(float Left, float Bottom, float Right, float Top, bool IsSolid);

/// <summary>
/// Cuts large pictures into rectangles. Clear ones are never drawn, and opaque ones save drawing what is behind them.
/// Most of a landscape is one or the other.
/// </summary>
static class SpritePieces
{
    const int Cell = 16, FineCell = 4;

    /// <summary>Smaller pictures are drawn faster as a whole.</summary>
    const int SmallestArea = 128 * 128;

    /// <summary>Smaller opaque areas cost more than they save.</summary>
    const int SmallestCore = 16 * 16;

    /// <summary>Texture filtering mixes neighbouring pixels, so a cell is solid or clear only if its surroundings are too.</summary>
    const int Reach = 3;

    enum Kind : byte { Clear, Mixed, Solid, Taken }

    public static SpritePiece[] Of(Raster raster, int left, int top, int width, int height)
    {
        if (width * height < SmallestArea) return [];
        var (cells, columns, rows) = Survey(raster, left, top, width, height, Cell);

        var pieces = new List<SpritePiece>();
        for (var i = 0; i < cells.Length; i++)
        {
            var kind = cells[i];
            if (kind is Kind.Clear or Kind.Taken) continue;
            var (column, row) = (i % columns, i / columns);
            var (across, down) = Take(cells, columns, rows, column, row);
            pieces.Add(new SpritePiece(
                Share(column, width), 1 - Share(row + down, height),
                Share(column + across, width), 1 - Share(row, height), kind == Kind.Solid));
        }
        return [.. pieces];
    }

    /// <summary>Finds the largest opaque rectangles, until the rest is too small to be useful.</summary>
    public static SpritePiece[] Cores(Raster raster, int left, int top, int width, int height)
    {
        var (cells, columns, rows) = Survey(raster, left, top, width, height, FineCell);
        // Cells at the right and lower edges reach beyond the picture.
        for (var i = 0; i < cells.Length; i++)
            if ((i % columns + 1) * FineCell > width || (i / columns + 1) * FineCell > height)
                cells[i] = Kind.Mixed;
        var cores = new List<SpritePiece>();
        while (Largest(cells, columns, rows) is { Width: > 0 } found)
        {
            cores.Add(new(
                Share(found.X, width, FineCell), 1 - Share(found.Y + found.Height, height, FineCell),
                Share(found.X + found.Width, width, FineCell), 1 - Share(found.Y, height, FineCell), IsSolid: true));
            for (var row = 0; row < found.Height; row++)
                cells.AsSpan((found.Y + row) * columns + found.X, found.Width).Fill(Kind.Taken);
        }
        return [.. cores];
    }

    static (int X, int Y, int Width, int Height) Largest(Kind[] cells, int columns, int rows)
    {
        var (heights, most, largest) = (new int[columns], SmallestCore / (FineCell * FineCell) - 1, default((int, int, int, int)));
        for (var row = 0; row < rows; row++)
            for (var column = columns - 1; column >= 0; column--)
            {
                heights[column] = cells[row * columns + column] == Kind.Solid ? heights[column] + 1 : 0;
                for (var (right, height) = (column, heights[column]); right < columns && (height = Math.Min(height, heights[right])) > 0; right++)
                {
                    var width = right + 1 - column;
                    if (height * width > most) (most, largest) = (height * width, (column, row + 1 - height, width, height));
                }
            }
        return largest;
    }

    static (Kind[] Cells, int Columns, int Rows) Survey(Raster raster, int left, int top, int width, int height, int cell)
    {
        var (columns, rows) = ((width + cell - 1) / cell, (height + cell - 1) / cell);
        var cells = new Kind[columns * rows];
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                cells[row * columns + column] = KindOf(raster, left + column * cell, top + row * cell, cell);
        return (cells, columns, rows);
    }

    static float Share(int cells, int length, int cell = Cell) => MathF.Min((float)cells * cell / length, 1);

    static Kind KindOf(Raster raster, int x, int y, int cell)
    {
        var (left, right) = (Math.Max(x - Reach, 0), Math.Min(x + cell + Reach, raster.Width));
        var (top, bottom) = (Math.Max(y - Reach, 0), Math.Min(y + cell + Reach, raster.Height));
        var pixels = raster.Levels[0];
        var (clear, solid) = (true, true);
        for (y = top; y < bottom && (clear || solid); y++)
            for (x = left; x < right; x++)
            {
                var alpha = pixels[(y * raster.Width + x) * 4 + 3];
                clear &= alpha == 0;
                solid &= alpha == 255;
            }
        return clear ? Kind.Clear : solid ? Kind.Solid : Kind.Mixed;
    }

    /// <summary>Joins cells of one kind into a rectangle: as far right as possible, then as far down.</summary>
    static (int Across, int Down) Take(Kind[] cells, int columns, int rows, int column, int row)
    {
        var kind = cells[row * columns + column];
        var across = 1;
        while (column + across < columns && cells[row * columns + column + across] == kind) across++;
        var down = 1;
        while (row + down < rows && !cells.AsSpan((row + down) * columns + column, across).ContainsAnyExcept(kind)) down++;
        for (var i = 0; i < down; i++) cells.AsSpan((row + i) * columns + column, across).Fill(Kind.Taken);
        return (across, down);
    }
}
