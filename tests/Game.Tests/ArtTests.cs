/*
 * Checks the drawings themselves for mistakes that would otherwise surface only on screen. The
 * sources are read once as XML and shared by the first two tests, which gather faults in a query
 * and expect none, so that a failure lists the faulty drawings by name. The last test instead asks
 * the art library which parts it shows for a damaged building.
 */
using System.Xml.Linq;

namespace Fenholt.Tests;

public class ArtTests
{
    /// <summary>
    /// Must stay above s_sources, since static fields are initialised in the order of the text and
    /// s_sources reads from this one.
    /// </summary>
    static readonly ArtLibrary s_art = TestRun.OpenArt();

    static readonly string[] s_allowed =
    [
        "svg", "defs", "g", "path", "circle", "ellipse", "use", "linearGradient", "radialGradient", "stop",
    ];

    static readonly Dictionary<string, XElement> s_sources =
        s_art.Names().ToDictionary(name => name, name => XElement.Load(new MemoryStream(s_art.Files.Read(name + ".svg")!)));

    /// <summary>Other elements, and references to missing ones, are drawn differently or not at all, without an error.</summary>
    [Fact]
    public void Drawings_use_only_elements_that_all_rasterisers_draw_alike()
    {
        // Looks for references in two forms, url(#id) within an attribute and a plain href of #id.
        // For example, url(#sky) is split into "sky)" and trimmed to "sky". The result is the
        // first id of an element that its drawing does not define, or null if none is missing.
        var faults =
            from source in s_sources
            let ids = source.Value.Descendants().Attributes("id").Select(id => id.Value).ToHashSet()
            from element in source.Value.DescendantsAndSelf()
            let reference = element.Attributes().Select(a => a.Value.Split("url(#").ElementAtOrDefault(1)?.TrimEnd(')'))
                .Append(element.Attribute("href")?.Value.TrimStart('#')).FirstOrDefault(id => id is not null && !ids.Contains(id))
            where !s_allowed.Contains(element.Name.LocalName) || reference is not null
            select $"{source.Key}: {element.Name.LocalName} {reference}";
        Assert.Empty(faults);
    }

    [Fact]
    public void Parts_refer_only_to_existing_parts()
    {
        // A drawing with data-dresses is worn by another one in the same folder, so it may also
        // name the parts of that body: a drawing a/b that dresses c.svg looks up a/c. Only
        // top-level elements count as parts, and data-hides may list several names separated by
        // spaces. A body that does not exist makes the lookup throw.
        var faults =
            from source in s_sources
            let dressed = source.Value.Attribute("data-dresses")?.Value.Replace(".svg", "")
            let body = dressed is null ? null : s_sources[source.Key[..(source.Key.LastIndexOf('/') + 1)] + dressed]
            let parts = source.Value.Elements().Concat(body?.Elements() ?? []).Attributes("id").Select(id => id.Value).ToHashSet()
            from element in source.Value.DescendantsAndSelf()
            from named in new[] { "data-parent", "data-hides" }.SelectMany(name => element.Attribute(name)?.Value.Split(' ') ?? [])
            where !parts.Contains(named)
            select $"{source.Key}: {named}";
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData("buildings/barricade-2", BuildingLook.Damaged, "back damaged")]
    [InlineData("buildings/barricade-2", BuildingLook.Ruined, "ruined")]
    [InlineData("buildings/tower-1", BuildingLook.Whole, "back whole roof")]
    [InlineData("buildings/tower-1", BuildingLook.Damaged, "back whole roof damaged")]
    [InlineData("buildings/tower-1", BuildingLook.VeryDamaged, "back whole very-damaged")]
    public void Damage_covers_or_replaces_parts_of_a_building(string building, BuildingLook look, string parts) =>
        Assert.Equal(parts, string.Join(' ', s_art.File(building).Showing(look).Select(part => part.Name)));
}
