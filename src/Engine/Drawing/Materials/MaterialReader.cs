/*
 * Builds a material from a parsed document in one pass over its fields. Read gets the shader
 * first, because the shader's inputs decide which other names are known and how Set converts their
 * values. A wrong name or a matrix is reported and reading goes on, while a missing "shader" or
 * too long an array throws.
 */
namespace Engine;

/// <summary>Reads ".mat": a shader, a queue, and values for what the shader asks for.</summary>
internal static class MaterialReader
{
    private const string Fault = "C141";

    public static Material Read(ContentFile file)
    {
        Doc doc = file.Doc;
        if (doc["shader"] is not { } path) throw doc.Fault("a material needs a \"shader\"");
        Shader? shader = file.Asset<Shader>(path);
        // Without its shader no field can be matched to an input, so the rest of the document is
        // left unread.
        if (shader == null) return new Material(Shader.Broken(file.Name)) { Name = file.Name };
        Material material = new(shader) { Name = file.Name };
        foreach ((string name, Doc value) in doc.Fields)
        {
            // Tested before the inputs, so a shader input called "queue" cannot be set from here.
            if (name == "queue") material.Queue = value.AsInt();
            else if (shader.Find(Shader.Id(name)) is { } input) Set(material, input, value, file);
            else if (name is not ("shader" or "colors"))
                file.Report(value, Fault, shader.Name + " has no value " + name + NearName.Hint(name, shader.Inputs.Select(i => i.Name)));
        }
        return material;
    }

    private static void Set(Material material, in ShaderInput input, Doc value, ContentFile file)
    {
        // The input's kind goes first: text names an asset for a texture, but a colour for a
        // number or vector.
        if (input.Kind == ShaderInputKind.Texture) material.Set(input.Id, file.Asset<Texture>(value));
        else if (input.Kind == ShaderInputKind.Matrix) file.Report(value, Fault, input.Name + " is a matrix, which only the program sets");
        else if (value.Kind == DocKind.Text) material.Set(input.Id, file.Color(value));
        else if (value.Kind == DocKind.Bool) material.Set(input.Id, value.AsBool() ? 1 : 0);
        else if (value.Kind == DocKind.Array)
        {
            if (value.Items.Count > 4) throw value.Fault("there are at most four numbers");
            Vector4 vector = default;
            // Parts that are not given stay 0: [1, 0.5] becomes (1, 0.5, 0, 0).
            for (int i = 0; i < value.Items.Count; i++) vector[i] = value.Items[i].AsFloat();
            material.Set(input.Id, vector);
        }
        else material.Set(input.Id, value.AsFloat());
    }
}
