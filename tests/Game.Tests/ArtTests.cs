using System.Xml.Linq;

namespace Fenholt.Tests;

public class ArtTests
{
    static readonly ArtLibrary s_art = TestRun.OpenArt();

    static readonly string[] s_allowed =
    [
        "svg", "defs", "g", "path", "circle", "ellipse", "use", "linearGradient", "radialGradient", "stop",
    ];

    static readonly Dictionary<string, XElement> s_sources =
        s_art.Names().ToDictionary(name => name, name => XElement.Load(new MemoryStream(s_art.Files.Read(name + ".svg")!)));

    /// <summary>Other elements, and references to missing ones, are drawn differently or not at all, without an error.</summary>
    [Fact]
    public void Sources_keep_to_what_every_rasteriser_draws_alike()
    {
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
    public void Parts_name_only_parts_that_exist()
    {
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
    public void Damage_lies_over_a_building_or_takes_the_place_of_its_parts(string building, BuildingLook look, string parts) =>
        Assert.Equal(parts, string.Join(' ', s_art.File(building).Showing(look).Select(part => part.Name)));
}
